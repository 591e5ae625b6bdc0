import { patientLists } from '@/features/appointments/state/patientLists';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { patientPaymentHistory } from '@/features/wallet/state/paymentHistory';

/**
 * The reads that a patient's stay in an instant room makes old. A stay is an appointment, and its end mostly
 * gives the fee back to the balances in the profile.
 */
export const changedByStay = [...patientLists, patientProfile, patientPaymentHistory];
