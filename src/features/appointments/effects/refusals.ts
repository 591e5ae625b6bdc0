import type { SagaIterator } from 'redux-saga';
import { put, takeEvery } from 'redux-saga/effects';
import { together } from '@/foundation/request';
import { appointmentDetails } from '../state/appointmentDetails';
import {
  approveAppointment,
  cancelAppointment,
  conductedAppointment,
  declineAppointment,
  notConductedAppointment,
  referAppointment,
} from '../state/doctorActions';
import { doctorLists } from '../state/doctorAppointments';
import { cancelAppointmentByPatient, payAppointmentFee } from '../state/patientActions';
import { patientLists } from '../state/patientLists';

const failures = [
  cancelAppointmentByPatient,
  payAppointmentFee,
  approveAppointment,
  declineAppointment,
  cancelAppointment,
  referAppointment,
  conductedAppointment,
  notConductedAppointment,
].map(({ types }) => types.failure);

/** A refusal often means that the appointment has moved on without us, as when the other party has cancelled it. */
function* watchRefusals(): SagaIterator {
  yield takeEvery(failures, function* () {
    for (const read of [appointmentDetails, ...patientLists, ...doctorLists]) yield put(read.outdated());
  });
}

export const refusalsSaga = together(watchRefusals);
