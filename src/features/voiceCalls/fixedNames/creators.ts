import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { htiNumber } from '../state/htiNumber';

/** These are not in the index. */
export const voiceCallsCreatorsApart = creatorsOf('fetchHTINumberData', htiNumber, {
  reset: 'fetchHTINumberDataResetAction',
});
