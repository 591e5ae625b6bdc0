import { patientLists } from '@/features/appointments/state/patientLists';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { patientPaymentHistory } from '@/features/wallet/state/paymentHistory';

/**
 * What changes with a stay: it is an appointment, and its end mostly gives the fee back to the balances in
 * the profile.
 */
export const changedByStay = [...patientLists, patientProfile, patientPaymentHistory];
