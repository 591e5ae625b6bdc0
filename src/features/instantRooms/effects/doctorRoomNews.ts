import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select } from 'redux-saga/effects';
import { t } from '@/foundation/i18n';
import { localAction, type Handler } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { RoomNews } from '@/platform/channels/types';
import type { InstantRoomChannel, InstantRoomEvents } from '@/records';
import type { RootState } from '@/store/rootReducer';
import {
  consultationStarted,
  doctorRoomEntered,
  doctorRoomLost,
  isEntered,
  isInReview,
  openRoomCall,
  patientGone,
  roomIn,
  showRoomNotice,
  type DoctorRoom,
} from '../state/doctorRoom';
import { doctorRoomRecord } from '../state/doctorRoomRecord';
import { patientQuestion } from '../state/roomWrites';
import { patientCount, waitingList } from '../state/waitingLine';

function* readLineAgain(): SagaIterator {
  for (const read of [patientCount, waitingList, doctorRoomRecord]) yield put(read.outdated());
}

/**
 * Runs at each entry: while the connection was lost, the current patient may have left. A new room has no
 * patient yet.
 */
function* askWhoIsCurrent(channel_name: InstantRoomChannel): SagaIterator {
  const { DoctorRoomReducer: room, PusherDoctorDataReducer: read }: RootState = yield select();
  if (room.stage === 'connecting' && !read.pusherDoctorData?.channel_name) return;
  const userId = room.patient?.user_id ?? read.pusherDoctorData?.patientId ?? undefined;
  yield put(patientQuestion.request({ channel_name, userId }));
}

/** Somebody has left, so the line may have moved, and the current patient may be gone. */
function* lookAgain(channel_name: InstantRoomChannel): SagaIterator {
  yield call(readLineAgain);
  yield put(patientQuestion.request({ channel_name }));
}

const patientLeftChannel = localAction<InstantRoomChannel>('DOCTOR_ROOM_PATIENT_LEFT_CHANNEL');
/**
 * A patient who goes on to another doctor gives up the place here only after being admitted to that doctor's room,
 * so we ask again after these pauses.
 */
const MOVE_MS = [2000, 3000, 5000];

function* awaitMove({ payload: channel_name }: ReturnType<typeof patientLeftChannel>): SagaIterator {
  for (const pause of MOVE_MS) {
    yield delay(pause);
    if (!isEntered(yield select(roomIn))) return;
    yield call(lookAgain, channel_name);
  }
}

export const patientMoves: Handler = { types: [patientLeftChannel.type], work: awaitMove, latest: true };

function* takeEvent(
  { name, message, sender }: Extract<RoomNews, { news: 'event' }>,
  channel_name: InstantRoomChannel,
): SagaIterator {
  switch (name as keyof InstantRoomEvents) {
    case 'newUserAdded':
      showToast('success', t('DoctorInstantScreen:newPatientJoined'));
      return yield call(readLineAgain);
    case 'client-removed_patient': {
      const room: DoctorRoom = yield select(roomIn);
      if (isInReview(room) && sender?.userId === room.patient?.patient.id) yield put(patientGone());
      return yield call(readLineAgain);
    }
    case 'No_User_InChannel':
      if (`presence-${message}` !== channel_name) return;
      yield put(patientGone());
      return yield put(showRoomNotice({ text: t('DoctorInstantScreen:waitingEmpty') }));
    case 'bookAndJoin': {
      const { appointmentId } = message as InstantRoomEvents['bookAndJoin'];
      yield put(consultationStarted(appointmentId));
      return yield put(openRoomCall(appointmentId));
    }
    // The back end may have closed the room without the doctor, which its record tells.
    case 'doctorLeftRoom':
      return yield put(doctorRoomRecord.outdated());
  }
}

/** What the channel tells the doctor. Screens hear of it through the store. */
export function* takeRoomNews(told: RoomNews, channel_name: InstantRoomChannel): SagaIterator {
  switch (told.news) {
    case 'entered':
      yield call(askWhoIsCurrent, channel_name);
      yield put(doctorRoomEntered());
      // This drops a record that was asked for before the entry: it would show no room.
      yield put(doctorRoomRecord.reset());
      return yield call(readLineAgain);
    case 'connection':
      return told.isOpen ? undefined : yield put(doctorRoomLost());
    case 'memberAdded':
      return yield call(readLineAgain);
    case 'memberRemoved':
      if (told.member.user_type !== 'patient') return yield call(readLineAgain);
      yield call(lookAgain, channel_name);
      return yield put(patientLeftChannel(channel_name));
    case 'event':
      return yield call(takeEvent, told, channel_name);
  }
}
