import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';
import { handle, handleLatest } from '@/foundation/request';
import type { InstantProblemDetailsRequest } from '@/records';
import { changedByStay } from '../state/changedByStay';
import {
  instantBooking,
  instantCancellation,
  instantEnd,
  instantPatientData,
} from '../state/instantAppointment';
import { leaveRoom } from '../state/leaveRoom';
import { patientData } from '../state/patientData';
import { moveStay, stayIn, type PatientStay } from '../state/patientStay';
import { problemDescriptionChange } from '../state/problemDescription';

export const watchGetPatientData = () => handle(patientData);

function* keepDescription(_: unknown, { data }: { data: InstantProblemDetailsRequest }): SagaIterator {
  const { stage: to }: PatientStay = yield select(stayIn);
  yield put(moveStay({ to, record: { problemDetails: data.problem_details } }));
}

export const watchChangeProblemDescriptionInstantAppointment = () =>
  handle(problemDescriptionChange, { then: keepDescription });
export const watchPusherLeaveRoom = () => handle(leaveRoom, { changes: changedByStay });
export const watchBookPusherAppointment = () => handle(instantBooking);
export const watchCancelPatientInstantAppointment = () => handle(instantCancellation);
export const watchEndPatientAppointment = () => handle(instantEnd);
export const watchGetPatientDataInstantAppointment = () => handleLatest(instantPatientData);
