import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { appointmentDetails } from '@/features/appointments/state/appointmentDetails';
import { doctorLists } from '@/features/appointments/state/doctorAppointments';
import { doctorViewRefresh } from '@/features/appointments/state/doctorView';
import { handle, handleInOrder, type Handlers } from '@/foundation/request';
import { addLabRequisition } from '../state/labs';
import { addPrescription, deletePrescription, updatePrescription } from '../state/prescriptions';
import { textUpdates, type TextRecordUpdate } from '../state/textRecords';

/** The lists are read again too: their cards show some of what was written. */
const changes = [appointmentDetails, ...doctorLists];

function* refreshDoctorView(_: unknown, { appointmentId }: TextRecordUpdate): SagaIterator {
  yield put(doctorViewRefresh.request({ appointmentId }));
}

export const visitChanges: Handlers = [
  ...Object.values(textUpdates).map((update) => handle(update, { changes, then: refreshDoctorView })),
  handleInOrder(addPrescription, { changes }),
  handle(updatePrescription, { changes }),
  handle(deletePrescription, { changes }),
  handle(addLabRequisition, { changes }),
];
