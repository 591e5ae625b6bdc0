export { UpdateDoctorPersonalProfileReducer } from './doctorPersonalProfileUpdate';
export { DoctorProfileReducer } from './doctorProfile';
export { DoctorSpecialityReducer } from './doctorSpeciality';
export { PatientProfileReducer } from './patientProfile';
export { UpdatePatientProfileReducer } from './patientProfileUpdate';
export { DoctorCertificateReducer } from './doctorCertificate';
export {
  DoctorPersonalProfileImageRemoveReducer,
  PatientProfileImageRemoveReducer,
  UploadDoctorPersonalProfileImageReducer,
  UploadPatientImageReducer,
} from './profileImage';
export { ProfileWritesReducer } from './profileWrites';
