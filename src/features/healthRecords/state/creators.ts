import { bloodDonor } from './bloodDonor';
import { conditionActions } from './conditionActions';
import * as lookups from './lookups';
import { ownRecords } from './ownRecords';
import {
  genericActions,
  labActions,
  medicationActions,
  procedureActions,
  reportActions,
} from './recordActions';
import { recordsOfAppointment } from './recordsOfAppointment';

export const fetchPatientHealthRecordsAction = () => ({ ...ownRecords.request(), payload: '' });
export const {
  success: fetchPatientHealthRecordsSuccessAction,
  failure: fetchPatientHealthRecordsErrorAction,
  toggle: fetchPatientHealthRecordsUpdateSuccessOrErrorToggleAction,
} = ownRecords;

export const {
  request: fetchPatientGenericHealthRecordsBYAppointmentIdAction,
  success: fetchPatientGenericHealthRecordsBYAppointmentIdSuccessAction,
  failure: fetchPatientGenericHealthRecordsBYAppointmentIdErrorAction,
  toggle: fetchPatientGenericHealthRecordsBYAppointmentIdSuccessOrErrorToggleAction,
  reset: fetchPatientGenericHealthRecordsBYAppointmentIdResetAction,
} = recordsOfAppointment;

export {
  holdRecord as holdPatientGenericHealthRecordAction,
  forgetHeldRecord as holdPatientGenericHealthRecordActionsSuccessOrErrorToggleAction,
} from './heldRecord';

export const {
  request: addPatientConditionAction,
  success: addPatientConditionSuccessAction,
  failure: addPatientConditionErrorAction,
  toggle: addPatientConditionUpdateSuccessOrErrorToggleAction,
} = conditionActions.add;

export const {
  request: updatePatientConditionAction,
  success: updatePatientConditionSuccessAction,
  failure: updatePatientConditionErrorAction,
  toggle: updatePatientConditionUpdateSuccessOrErrorToggleAction,
} = conditionActions.update;

export const {
  request: deletePatientConditionAction,
  success: deletePatientConditionSuccessAction,
  failure: deletePatientConditionErrorAction,
  toggle: deletePatientConditionUpdateSuccessOrErrorToggleAction,
} = conditionActions.remove;

export const {
  request: addPatientLabAction,
  success: patientLabActionsSuccessAction,
  failure: patientLabActionsErrorAction,
  toggle: patientLabActionsSuccessOrErrorToggleAction,
} = labActions.add;
export const updatePatientLabAction = labActions.update.request;
export const deletePatientLabAction = labActions.remove.request;

export const {
  request: addPatientReportAction,
  success: patientReportSuccessAction,
  failure: patientReportErrorAction,
  toggle: patientReportSuccessOrErrorToggleAction,
} = reportActions.add;
export const updatePatientReportAction = reportActions.update.request;
export const deletePatientReportAction = reportActions.remove.request;

export const {
  request: addPatientProcedureAction,
  success: patientProcedureSuccessAction,
  failure: patientProcedureErrorAction,
  toggle: patientProcedureActionsSuccessOrErrorToggleAction,
} = procedureActions.add;
export const updatePatientProcedureAction = procedureActions.update.request;
export const deletePatientProcedureAction = procedureActions.remove.request;

export const {
  request: addPatientMedicationAction,
  success: patientMedicationSuccessAction,
  failure: patientMedicationErrorAction,
  toggle: patientMedicationSuccessOrErrorToggleAction,
} = medicationActions.add;
export const updatePatientMedicationAction = medicationActions.update.request;
export const deletePatientMedicationAction = medicationActions.remove.request;

export const {
  request: addPatientGenericHealthRecordAction,
  success: PatientGenericHealthRecordActionsSuccessAction,
  failure: PatientGenericHealthRecordActionsErrorAction,
  toggle: PatientGenericHealthRecordActionsSuccessOrErrorToggleAction,
} = genericActions.add;
export const updatePatientGenericHealthRecordAction = genericActions.update.request;
export const deletePatientGenericHealthRecordAction = genericActions.remove.request;

export const {
  request: bloodDonorStatusUpdateAction,
  success: bloodDonorStatusUpdateSuccessAction,
  failure: bloodDonorStatusUpdateErrorAction,
  toggle: bloodDonorStatusUpdateSuccessOrErrorToggleAction,
} = bloodDonor;

export const {
  request: getLabTypesAction,
  success: getLabTypesSuccessAction,
  failure: getLabTypesErrorAction,
  toggle: getLabTypesSuccessOrErrorToggleAction,
} = lookups.labTypes;

export const {
  request: getLabSpecimenTypesAction,
  success: getLabSpecimenTypesSuccessAction,
  failure: getLabSpecimenTypesErrorAction,
  toggle: getLabSpecimenTypesSuccessOrErrorToggleAction,
} = lookups.labSpecimenTypes;

export const {
  request: getProcedureNamesAction,
  success: getProcedureNamesSuccessAction,
  failure: getProcedureNamesErrorAction,
  toggle: getProcedureNamesSuccessOrErrorToggleAction,
} = lookups.procedureNames;

export const {
  request: getProcedureLocationsAction,
  success: getProcedureLocationsSuccessAction,
  failure: getProcedureLocationsErrorAction,
  toggle: getProcedureLocationsSuccessOrErrorToggleAction,
} = lookups.procedureLocations;

export const {
  request: getProcedureTypesAction,
  success: getProcedureTypesSuccessAction,
  failure: getProcedureTypesErrorAction,
  toggle: getProcedureTypesSuccessOrErrorToggleAction,
} = lookups.procedureTypes;

export const {
  request: getMedicationRoutesAction,
  success: getMedicationRoutesSuccessAction,
  failure: getMedicationRoutesErrorAction,
  toggle: getMedicationRoutesSuccessOrErrorToggleAction,
} = lookups.medicationRoutes;

export const {
  request: getMedicationFrequenciesAction,
  success: getMedicationFrequenciesSuccessAction,
  failure: getMedicationFrequenciesErrorAction,
  toggle: getMedicationFrequenciesSuccessOrErrorToggleAction,
} = lookups.medicationFrequencies;
