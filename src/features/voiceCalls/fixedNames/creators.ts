import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { htiNumber } from '../state/htiNumber';

/** It was agreed that the store's `ActionCreators` leaves these out. */
export const voiceCallsCreatorsApart = creatorsOf('fetchHTINumberData', htiNumber, {
  reset: 'fetchHTINumberDataResetAction',
});
