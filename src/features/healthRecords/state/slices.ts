export { HoldPatientGenericHealthRecordActionsReducer } from './heldRecord';
export { DataForAddingHealthRecordsReducer } from './lookups';
export { FetchPatientHealthRecordsReducer } from './ownRecords';
export { RecordChangesReducer } from './recordActions';
export { PatientGenericHealthRecordsByAppointmentIdReducer } from './recordsOfAppointment';
