import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import type { InstantProblemDetailsRequest } from '@/records';
import { changedByStay } from '../state/changedByStay';
import { leaveRoom } from '../state/leaveRoom';
import { patientData } from '../state/patientData';
import { moveStay, stayIn, type PatientStay } from '../state/patientStay';
import { problemDescriptionChange } from '../state/problemDescription';
import { pusherDoctor } from '../state/pusherDoctor';
import { pusherSpecialty } from '../state/pusherSpecialty';
import { watchDoctorAbsence } from './doctorAbsence';
import { doctorRequests } from './doctorRequests';
import { doctorRoom } from './doctorRoom';
import { enterRoom } from './enterRoom';
import { keptStay } from './keptStay';
import { leaveOwedRooms } from './leaveOwedRooms';

function* keepDescription(_: unknown, { data }: { data: InstantProblemDetailsRequest }): SagaIterator {
  const { stage: to }: PatientStay = yield select(stayIn);
  yield put(moveStay({ to, record: { problemDetails: data.problem_details } }));
}

export const instantRoomsHandlers: Handlers = [
  ...doctorRequests,
  ...doctorRoom,
  handleLatest(pusherSpecialty),
  handleLatest(pusherDoctor),
  handle(patientData),
  handle(problemDescriptionChange, { then: keepDescription }),
  handle(leaveRoom, { changes: changedByStay }),
  ...keptStay,
  ...enterRoom,
  ...leaveOwedRooms,
  watchDoctorAbsence,
];
