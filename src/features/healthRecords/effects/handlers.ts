import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { handleInTurn } from '@/features/profiles/state/inTurn';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { handle, handleInOrder, handleLatest, type Handlers } from '@/foundation/request';
import { afterRecordWrite } from '../state/afterRecordWrite';
import { bloodDonor } from '../state/bloodDonor';
import { conditionActions } from '../state/conditionActions';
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

/** The patient's profile shows whether he gives blood, so it is read again after a change. */
function* readProfile(): SagaIterator {
  yield put(patientProfile.request());
}

export const healthRecordsHandlers: Handlers = [
  handleLatest(ownRecords),
  handleLatest(recordsOfAppointment),
  handleLatest(lookups.labTypes),
  handleLatest(lookups.labSpecimenTypes),
  handleLatest(lookups.procedureNames),
  handleLatest(lookups.procedureLocations),
  handleLatest(lookups.procedureTypes),
  handleLatest(lookups.medicationRoutes),
  handleLatest(lookups.medicationFrequencies),
  handleInOrder(conditionActions.add, afterRecordWrite('Conditions', 'Add')),
  handle(conditionActions.update, afterRecordWrite('Conditions', 'Edit')),
  handle(conditionActions.remove, afterRecordWrite('Conditions', 'Delete')),
  handleInOrder(labActions.add, afterRecordWrite('Labs', 'Add')),
  handle(labActions.update, afterRecordWrite('Labs', 'Edit')),
  handle(labActions.remove, afterRecordWrite('Labs', 'Delete')),
  handleInOrder(reportActions.add, afterRecordWrite('Reports', 'Add')),
  handle(reportActions.update, afterRecordWrite('Reports', 'Edit')),
  handle(reportActions.remove, afterRecordWrite('Reports', 'Delete')),
  handleInOrder(procedureActions.add, afterRecordWrite('Procedures', 'Add')),
  handle(procedureActions.update, afterRecordWrite('Procedures', 'Edit')),
  handle(procedureActions.remove, afterRecordWrite('Procedures', 'Delete')),
  handleInOrder(medicationActions.add, afterRecordWrite('Medication', 'Add')),
  handle(medicationActions.update, afterRecordWrite('Medication', 'Edit')),
  handle(medicationActions.remove, afterRecordWrite('Medication', 'Delete')),
  handleInOrder(genericActions.add, afterRecordWrite('Generic', 'Add')),
  handle(genericActions.update, afterRecordWrite('Generic', 'Edit')),
  handle(genericActions.remove, afterRecordWrite('Generic', 'Delete')),
  handleInTurn(bloodDonor, { changes: [patientProfile], then: readProfile }),
];
