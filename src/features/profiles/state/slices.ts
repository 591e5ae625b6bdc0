export { DoctorProfileReducer } from './doctorProfile';
export { DoctorSpecialityReducer } from './doctorSpeciality';
export { PatientProfileReducer } from './patientProfile';
export { ProfileWritesReducer } from './profileWrites';
