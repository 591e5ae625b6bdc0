export { PatientUpcomingAppointmentsReducer } from './allUpcomingAppointments';
export { FetchAppointmentDetailsForPatientReducer } from './appointmentDetails';
export { AppointmentActionsForPatientReducer } from './patientActions';
export {
  PatientAppointmentsReducer,
  PatientAppointmentsReducer as PatientAppointmentCustomRangeReducer,
} from './patientAppointments';
export { FetchReferredDoctorsForPatientReducer } from './referredDoctors';
