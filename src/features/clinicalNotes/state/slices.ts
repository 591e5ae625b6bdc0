export { GetLabDataReducer } from './labs';
export { DoctorAddPrescriptionReducer } from './lookups';
export { UpdateAppointmentDataReducer } from './textRecords';
