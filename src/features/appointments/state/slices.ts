export { PatientUpcomingAppointmentsReducer } from './allUpcomingAppointments';
export { FetchAppointmentDetailsForPatientReducer } from './appointmentDetails';
export { DoctorAppointmentsReducer } from './doctorAppointments';
export { PatientDataForDoctorViewReducer } from './doctorView';
export { PatientAppointmentsReducer } from './patientAppointments';
