import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { htiNumber } from '../state/htiNumber';

export const voiceCallsCreators = creatorsOf('fetchHTINumberData', htiNumber, {
  reset: 'fetchHTINumberDataResetAction',
});
