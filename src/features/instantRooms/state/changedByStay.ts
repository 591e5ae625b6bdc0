import { patientLists } from '@/features/appointments/state/patientLists';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { patientPaymentHistory } from '@/features/wallet/state/paymentHistory';

/**
 * The reads to repeat when a patient's stay in an instant room begins or ends. A stay is an appointment, and its
 * fee changes the balances in the profile.
 */
export const changedByStay = [...patientLists, patientProfile, patientPaymentHistory];
