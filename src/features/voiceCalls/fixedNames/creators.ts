import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { htiNumber } from '../state/htiNumber';

/** The store's `ActionCreators` leaves these out. */
export const voiceCallsCreatorsApart = creatorsOf('fetchHTINumberData', htiNumber, {
  reset: 'fetchHTINumberDataResetAction',
});
