/** What a patient's app receives from an instant room and sends to it, from the entry to the end of the stay. */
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
import { enterChannel, type Presence } from './presence';

export function* takeNews(presence: Presence, told: RoomNews): SagaIterator {
  const { entry, patientId } = presence;
  switch (told.news) {
    case 'entered':
      presence.room.tell('client-added_new_patient', 'Added');
      yield put(hearOfStay({ isConnected: true }));
      yield call(lookForDoctor, !told.members.some((member) => isDoctorOf(entry.channel_name, member)));
      return yield put(checkStay());
    case 'refused':
      return yield call(comeBack, presence);
    case 'connection':
      // When the connection is back, 'entered' follows.
      if (!told.isOpen) yield put(hearOfStay({ isConnected: false }));
      return;
    case 'memberAdded':
      if (isDoctorOf(entry.channel_name, told.member)) yield put(hearOfStay({ isDoctorAway: false }));
      return;
    case 'event':
      yield call(takeRoomEvent, told as RoomEvent, { channel: entry.channel_name, patientId }, told.sender);
  }
}

/**
 * The doctor may have gone or come while the connection was lost. We report changes only: each report of an
 * absence starts the ten minutes afresh after which the doctor counts as gone.
 */
function* lookForDoctor(isDoctorAway: boolean): SagaIterator {
  const stay: PatientStay = yield select(stayIn);
  if (stay.isDoctorAway !== isDoctorAway) yield put(hearOfStay({ isDoctorAway }));
}

/** After a refused connection the place is still there, unless the record says otherwise. So we try again. */
function* comeBack(presence: Presence): SagaIterator {
  yield put(hearOfStay({ isConnected: false }));
  try {
    const read: Partial<PatientRoomStay> = yield call(readStay, presence.entry.channel_name);
    if (read.status) yield put(moveStay({ to: stageOf(read.status), record: read }));
    if (!isInside((yield select(stayIn)).stage)) return;
  } catch {
    // The record cannot be read either, so the connection is at fault.
  }
  yield delay(RETRY_MS);
  presence.room = enterChannel(presence);
}

export function* untilOver(): SagaIterator {
  while (isInside((yield select(stayIn)).stage))
    yield take([moveStay.type, leaveRoom.types.request, leaveRoom.types.success]);
}

/** Tells the room that the patient joins the call. All other patients receive this, so it names the appointment alone. */
export function* tellOfJoining(presence: Presence): SagaIterator {
  for (;;) {
    yield take(joinFromRoom.type);
    const { record }: PatientStay = yield select(stayIn);
    presence.room.tell('client-patient_joined_encounter', { appointmentId: record!.appointmentId });
  }
}
