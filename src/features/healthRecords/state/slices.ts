export {
  FetchPatientHealthRecordsReducer,
  FetchPatientHealthRecordsReducer as PatientHealthRecordReducer,
} from './ownRecords';
export { PatientGenericHealthRecordsByAppointmentIdReducer } from './recordsOfAppointment';
