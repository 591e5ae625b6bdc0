/*
 * Collects the sagas of the neighbouring modules, for patients and doctors alike, in one array.
 * The entries are references and are not called here, so importing the array starts none of them.
 * The plain handler lists are gathered separately, in `handlers.ts`.
 */
import { patientUpcomingAppointmentsSaga } from './allUpcomingAppointments';
import { fetchAppointmentDetailsForPatientSaga } from './appointmentDetails';
import { appointmentStatusChangeSaga } from './doctorActions';
import { doctorAppointmentsSaga } from './doctorAppointments';
import { fetchPatientDataForDoctorViewSaga } from './doctorView';
import { appointmentActionsForPatientSaga } from './patientActions';
import { patientAppointmentsSaga } from './patientAppointments';
import { fetchReferredDoctorsForPatientSaga } from './referredDoctors';
import { refusalsSaga } from './refusals';

export const appointmentsGroups = [
  patientAppointmentsSaga,
  patientUpcomingAppointmentsSaga,
  fetchReferredDoctorsForPatientSaga,
  fetchAppointmentDetailsForPatientSaga,
  appointmentActionsForPatientSaga,
  doctorAppointmentsSaga,
  fetchPatientDataForDoctorViewSaga,
  appointmentStatusChangeSaga,
  refusalsSaga,
];
