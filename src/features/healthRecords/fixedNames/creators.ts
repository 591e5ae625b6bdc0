import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import type { AppointmentId, RecordRequests } from '@/records';
import { bloodDonor } from '../state/bloodDonor';
import { conditionActions } from '../state/conditionActions';
import { forgetHeldRecord, holdRecord } from '../state/heldRecord';
import * as lookups from '../state/lookups';
import { ownRecords } from '../state/ownRecords';
import {
  genericActions,
  labActions,
  medicationActions,
  procedureActions,
  reportActions,
} from '../state/recordActions';
import { recordsOfAppointment } from '../state/recordsOfAppointment';

type Condition = RecordRequests['patientCondition'];

export const healthRecordsCreators = {
  fetchPatientHealthRecordsAction: () => ({ ...ownRecords.request(), payload: '' }),
  holdPatientGenericHealthRecordAction: holdRecord,
  holdPatientGenericHealthRecordActionsSuccessOrErrorToggleAction: forgetHeldRecord,
  updatePatientLabAction: labActions.update.request,
  deletePatientLabAction: labActions.remove.request,
  updatePatientReportAction: reportActions.update.request,
  deletePatientReportAction: reportActions.remove.request,
  updatePatientProcedureAction: procedureActions.update.request,
  deletePatientProcedureAction: procedureActions.remove.request,
  updatePatientMedicationAction: medicationActions.update.request,
  deletePatientMedicationAction: medicationActions.remove.request,
  updatePatientGenericHealthRecordAction: genericActions.update.request,
  deletePatientGenericHealthRecordAction: ({ id }: { id: number; appointmentId?: AppointmentId }) =>
    genericActions.remove.request(id),
  addPatientConditionAction: (data: Condition) => conditionActions.add.request({ data }),
  updatePatientConditionAction: (data: Condition & { id: number }) =>
    conditionActions.update.request({ data }),
  ...creatorsOf('fetchPatientHealthRecords', ownRecords, {
    request: null,
    toggle: 'fetchPatientHealthRecordsUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('fetchPatientGenericHealthRecordsBYAppointmentId', recordsOfAppointment, {
    reset: 'fetchPatientGenericHealthRecordsBYAppointmentIdResetAction',
  }),
  ...creatorsOf('addPatientCondition', conditionActions.add, {
    request: null,
    toggle: 'addPatientConditionUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('updatePatientCondition', conditionActions.update, {
    request: null,
    toggle: 'updatePatientConditionUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('deletePatientCondition', conditionActions.remove, {
    toggle: 'deletePatientConditionUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('addPatientLab', labActions.add, {
    success: 'patientLabActionsSuccessAction',
    failure: 'patientLabActionsErrorAction',
    toggle: 'patientLabActionsSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('addPatientReport', reportActions.add, {
    success: 'patientReportSuccessAction',
    failure: 'patientReportErrorAction',
    toggle: 'patientReportSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('addPatientProcedure', procedureActions.add, {
    success: 'patientProcedureSuccessAction',
    failure: 'patientProcedureErrorAction',
    toggle: 'patientProcedureActionsSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('addPatientMedication', medicationActions.add, {
    success: 'patientMedicationSuccessAction',
    failure: 'patientMedicationErrorAction',
    toggle: 'patientMedicationSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('addPatientGenericHealthRecord', genericActions.add, {
    success: 'PatientGenericHealthRecordActionsSuccessAction',
    failure: 'PatientGenericHealthRecordActionsErrorAction',
    toggle: 'PatientGenericHealthRecordActionsSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('bloodDonorStatusUpdate', bloodDonor),
  ...creatorsOf('getLabTypes', lookups.labTypes),
  ...creatorsOf('getLabSpecimenTypes', lookups.labSpecimenTypes),
  ...creatorsOf('getProcedureNames', lookups.procedureNames),
  ...creatorsOf('getProcedureLocations', lookups.procedureLocations),
  ...creatorsOf('getProcedureTypes', lookups.procedureTypes),
  ...creatorsOf('getMedicationRoutes', lookups.medicationRoutes),
  ...creatorsOf('getMedicationFrequencies', lookups.medicationFrequencies),
};
