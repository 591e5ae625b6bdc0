/*
 * Connects two reads about chat time, and three writes about extending it, with the request
 * helpers. Each write names the stored requests that it changes.
 */
import { appointmentDetails } from '@/features/appointments/state/appointmentDetails';
import { doctorLists } from '@/features/appointments/state/doctorAppointments';
import { patientLists } from '@/features/appointments/state/patientLists';
import { doctorProfile } from '@/features/profiles/state/doctorProfile';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { doctorPaymentHistory, patientPaymentHistory } from '@/features/wallet/state/paymentHistory';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import { chatExtension, chatTime, extensionApproval, extensionRefusal } from '../state/chatTime';
import { pairVisits } from '../state/pairVisits';

/**
 * Shared by all three writes, so an entry added here counts for each of them.
 */
const appointment = [chatTime, pairVisits, appointmentDetails, ...patientLists, ...doctorLists];

/**
 * Extending adds the patient's profile and payments, approving adds the doctor's, and a refusal
 * adds neither.
 */
export const chatTimeHandlers: Handlers = [
  handleLatest(chatTime),
  handleLatest(pairVisits),
  handle(chatExtension, { changes: [...appointment, patientProfile, patientPaymentHistory] }),
  handle(extensionApproval, { changes: [...appointment, doctorProfile, doctorPaymentHistory] }),
  handle(extensionRefusal, { changes: appointment }),
];
