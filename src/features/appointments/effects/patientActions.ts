import { forgetClinicDoctors } from '@/features/clinics/state/forgetClinicDoctors';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { patientPaymentHistory } from '@/features/wallet/state/paymentHistory';
import { handle, together } from '@/foundation/request';
import { appointmentDetails } from '../state/appointmentDetails';
import { cancelAppointmentByPatient, editAppointment, payAppointmentFee } from '../state/patientActions';
import { patientLists } from '../state/patientLists';

const appointment = [appointmentDetails, ...patientLists];
/** The profile carries the balances. */
const appointmentAndWallet = [...appointment, patientProfile, patientPaymentHistory];

export const watchEditAppointmentSaga = () => handle(editAppointment, { changes: appointment });
export const watchCancelAppointmentSaga = () =>
  handle(cancelAppointmentByPatient, { changes: appointmentAndWallet, then: forgetClinicDoctors });
export const watchPayAppointmentFeeSaga = () => handle(payAppointmentFee, { changes: appointmentAndWallet });

export const appointmentActionsForPatientSaga = together(
  watchEditAppointmentSaga,
  watchCancelAppointmentSaga,
  watchPayAppointmentFeeSaga,
);
