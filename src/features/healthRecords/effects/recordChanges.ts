import { handle } from '@/foundation/request';
import { afterRecordWrite as after } from '../state/afterRecordWrite';
import { conditionActions } from '../state/conditionActions';
import {
  genericActions,
  labActions,
  medicationActions,
  procedureActions,
  reportActions,
} from '../state/recordActions';

export const watchAddPatientCondition = () => handle(conditionActions.add, after('Conditions', 'Add'));
export const watchUpdatePatientCondition = () => handle(conditionActions.update, after('Conditions', 'Edit'));
export const watchDeletePatientCondition = () =>
  handle(conditionActions.remove, after('Conditions', 'Delete'));

export const watchAddPatientLabSaga = () => handle(labActions.add, after('Labs', 'Add'));
export const watchUpdatePatientLabSaga = () => handle(labActions.update, after('Labs', 'Edit'));
export const watchDeletePatientLabSaga = () => handle(labActions.remove, after('Labs', 'Delete'));

export const watchAddPatientReportSaga = () => handle(reportActions.add, after('Reports', 'Add'));
export const watchUpdatePatientReportSaga = () => handle(reportActions.update, after('Reports', 'Edit'));
export const watchDeletePatientReportSaga = () => handle(reportActions.remove, after('Reports', 'Delete'));

export const watchAddPatientProcedureSaga = () => handle(procedureActions.add, after('Procedures', 'Add'));
export const watchUpdatePatientProcedureSaga = () =>
  handle(procedureActions.update, after('Procedures', 'Edit'));
export const watchDeletePatientProcedureSaga = () =>
  handle(procedureActions.remove, after('Procedures', 'Delete'));

export const watchAddPatientMedicationSaga = () => handle(medicationActions.add, after('Medication', 'Add'));
export const watchUpdatePatientMedicationSaga = () =>
  handle(medicationActions.update, after('Medication', 'Edit'));
export const watchDeletePatientMedicationSaga = () =>
  handle(medicationActions.remove, after('Medication', 'Delete'));

export const watchAddPatientGenericHealthRecordSaga = () =>
  handle(genericActions.add, after('Generic', 'Add'));
export const watchUpdatePatientGenerivHealthRecordSaga = () =>
  handle(genericActions.update, after('Generic', 'Edit'));
export const watchDeletePatientGenerivHealthRecordSaga = () =>
  handle(genericActions.remove, after('Generic', 'Delete'));
