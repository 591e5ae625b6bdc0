/** What a patient hears and tells in an instant room, from the entry to the end of the stay. */
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select, take } from 'redux-saga/effects';
import type { RoomNews } from '@/platform/channels/types';
import type { PatientRoomStay } from '@/records';
import { leaveRoom } from '../state/leaveRoom';
import {
  checkStay,
  hearOfStay,
  isInside,
  joinFromRoom,
  moveStay,
  stageOf,
  stayIn,
  type PatientStay,
} from '../state/patientStay';
import { readStay } from '../state/readStay';
import { RETRY_MS } from './retryMs';
import { isDoctorOf, takeRoomEvent, type RoomEvent } from './roomEvents';
import { enterChannel, type Visit } from './visit';

export function* takeNews(visit: Visit, told: RoomNews): SagaIterator {
  const { entry, patientId } = visit;
  switch (told.news) {
    case 'entered':
      visit.room.tell('client-added_new_patient', 'Added');
      yield put(hearOfStay({ isConnected: true }));
      yield call(lookForDoctor, !told.members.some((member) => isDoctorOf(entry.channel_name, member)));
      return yield put(checkStay());
    case 'refused':
      return yield call(comeBack, visit);
    case 'connection':
      // The way back is an entry of its own.
      if (!told.isOpen) yield put(hearOfStay({ isConnected: false }));
      return;
    case 'memberAdded':
      if (isDoctorOf(entry.channel_name, told.member)) yield put(hearOfStay({ isDoctorAway: false }));
      return;
    case 'event':
      yield call(takeRoomEvent, told as RoomEvent, { channel: entry.channel_name, patientId }, told.sender);
  }
}

/** The doctor may have gone or come while the line was down. Who is still away has been so since before. */
function* lookForDoctor(isDoctorAway: boolean): SagaIterator {
  const stay: PatientStay = yield select(stayIn);
  if (stay.isDoctorAway !== isDoctorAway) yield put(hearOfStay({ isDoctorAway }));
}

/** The place is still there, unless its record says otherwise. */
function* comeBack(visit: Visit): SagaIterator {
  yield put(hearOfStay({ isConnected: false }));
  try {
    const read: Partial<PatientRoomStay> = yield call(readStay, visit.entry.channel_name);
    if (read.status) yield put(moveStay({ to: stageOf(read.status), record: read }));
    if (!isInside((yield select(stayIn)).stage)) return;
  } catch {
    // Neither can be reached: the connection is at fault.
  }
  yield delay(RETRY_MS);
  visit.room = enterChannel(visit);
}

export function* untilOver(): SagaIterator {
  while (isInside((yield select(stayIn)).stage))
    yield take([moveStay.type, leaveRoom.types.request, leaveRoom.types.success]);
}

/** Every patient in the room hears this, so it says nothing else of the stay. */
export function* tellOfJoining(visit: Visit): SagaIterator {
  for (;;) {
    yield take(joinFromRoom.type);
    const { record }: PatientStay = yield select(stayIn);
    visit.room.tell('client-patient_joined_encounter', { appointmentId: record!.appointmentId });
  }
}
