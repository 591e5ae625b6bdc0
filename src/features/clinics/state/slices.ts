export { FetchClinicCitiesReducer } from './clinicCities';
export { GetAllClinicsReducer } from './clinicDirectory';
export { GetAllDoctorsForClinicReducer, GetAllDoctorsForClinicReducerPaginated } from './clinicDoctors';
export { FetchDoctorDataForPatientClinicReducer } from './clinicSlots';
export { GetAllClinicSpecialitiesReducer } from './clinicSpecialities';
export { DoctorClinicReducer, GetNewClinicsReducer } from './memberships';
