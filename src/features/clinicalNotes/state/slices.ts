export { AddLabRequisitionReducer, GetLabDataReducer } from './labs';
export { DoctorAddPrescriptionReducer } from './lookups';
export {
  AddAppointmentPrescriptionReducer,
  DeleteAppointmentPrescriptionReducer,
  UpdateAppointmentPrescriptionReducer,
} from './prescriptions';
export { UpdateAppointmentDataReducer } from './textRecords';
