import { listsWithSlots } from '@/features/clinics/state/listsWithSlots';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { patientPaymentHistory } from '@/features/wallet/state/paymentHistory';
import { handle, type Handlers } from '@/foundation/request';
import { appointmentDetails } from '../state/appointmentDetails';
import { cancelAppointmentByPatient, editAppointment, payAppointmentFee } from '../state/patientActions';
import { patientLists } from '../state/patientLists';

const appointment = [appointmentDetails, ...patientLists];
/** The balances are a part of the profile. */
const appointmentAndWallet = [...appointment, patientProfile, patientPaymentHistory];

export const patientActions: Handlers = [
  handle(editAppointment, { changes: appointment }),
  handle(cancelAppointmentByPatient, { changes: [...appointmentAndWallet, ...listsWithSlots] }),
  handle(payAppointmentFee, { changes: appointmentAndWallet }),
];
