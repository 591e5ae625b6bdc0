import { patientLists } from '@/features/appointments/state/patientLists';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { patientPaymentHistory } from '@/features/wallet/state/paymentHistory';

/** A stay is an appointment, and its end mostly gives the fee back: the profile carries the balances. */
export const changedByStay = [...patientLists, patientProfile, patientPaymentHistory];
