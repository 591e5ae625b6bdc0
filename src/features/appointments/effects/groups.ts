import { patientUpcomingAppointmentsSaga } from './allUpcomingAppointments';
import { fetchAppointmentDetailsForPatientSaga } from './appointmentDetails';
import { appointmentActionsForPatientSaga } from './patientActions';
import { patientAppointmentsSaga } from './patientAppointments';
import { fetchReferredDoctorsForPatientSaga } from './referredDoctors';

export const appointmentsGroups = [
  patientAppointmentsSaga,
  patientUpcomingAppointmentsSaga,
  fetchReferredDoctorsForPatientSaga,
  fetchAppointmentDetailsForPatientSaga,
  appointmentActionsForPatientSaga,
];
