import {
  genericActions,
  labActions,
  medicationActions,
  procedureActions,
  reportActions,
} from './recordActions';

export { BloodDonorReducer } from './bloodDonor';
export {
  AddPatientConditionReducer,
  DeletePatientConditionReducer,
  UpdatePatientConditionReducer,
} from './conditionActions';
export { HoldPatientGenericHealthRecordActionsReducer } from './heldRecord';
export { DataForAddingHealthRecordsReducer } from './lookups';
export {
  FetchPatientHealthRecordsReducer,
  FetchPatientHealthRecordsReducer as PatientHealthRecordReducer,
} from './ownRecords';
export { PatientGenericHealthRecordsByAppointmentIdReducer } from './recordsOfAppointment';

export const patientLabActionsReducer = labActions.reducer;
export const PatientReportActionsReducer = reportActions.reducer;
export const PatientProcedureActionsReducer = procedureActions.reducer;
export const PatientMedicationActionsReducer = medicationActions.reducer;
export const PatientGenericHealthRecordActionsReducer = genericActions.reducer;
