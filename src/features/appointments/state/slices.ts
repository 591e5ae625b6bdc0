export { PatientUpcomingAppointmentsReducer } from './allUpcomingAppointments';
export { FetchAppointmentDetailsForPatientReducer } from './appointmentDetails';
export { AppointmentStatusChangeReducer } from './doctorActions';
export { DoctorAppointmentsReducer } from './doctorAppointments';
export {
  PatientDataForDoctorViewReducer,
  PatientDataForDoctorViewReducer as FetchPatientDataForDoctorViewReducer,
} from './doctorView';
export { AppointmentActionsForPatientReducer } from './patientActions';
export {
  PatientAppointmentsReducer,
  PatientAppointmentsReducer as PatientAppointmentCustomRangeReducer,
} from './patientAppointments';
export { FetchReferredDoctorsForPatientReducer } from './referredDoctors';
