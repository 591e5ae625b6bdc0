import type { UnknownAction } from 'redux';
import { buffers, eventChannel, type SagaIterator } from 'redux-saga';
import { call, delay, put, race, select, take } from 'redux-saga/effects';
import { doubt, isInDoubt, NO_ANSWER } from '@/foundation/api/failure';
import { now } from '@/foundation/clock';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import { t } from '@/foundation/i18n';
import type { Handlers } from '@/foundation/request';
import { hideErrorToast, showToast } from '@/foundation/toast/toastState';
import { channels, type Room, type RoomNews } from '@/platform/channels';
import type { Usd } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { authoriseRoom } from '../state/authoriseRoom';
import { currentPatientRecords } from '../state/currentPatientRecords';
import {
  availabilityChanged,
  consultationStarted,
  doctorRoomClosed,
  doctorRoomEntered,
  doctorRoomOpened,
  doctorRoomRestored,
  isEntered,
  nextPatientAsked,
  patientCalled,
  patientConfirmed,
  patientGone,
  roomIn,
  type DoctorRoom,
  type RoomTerms,
} from '../state/doctorRoom';
import { doctorRoomRecord, isStillOpen } from '../state/doctorRoomRecord';
import { keptDoctorRoom } from '../state/keptDoctorRoom';
import { leaveRoom } from '../state/leaveRoom';
import { encounterStart, patientStatusChange } from '../state/roomWrites';
import { patientCount, waitingList } from '../state/waitingLine';
import { patientMoves, takeRoomNews } from './doctorRoomNews';
import { RETRY_MS } from './retryMs';

const MINUTE_MS = 60_000;

const isConnecting = (state: RootState) => roomIn(state).stage === 'connecting';
const isPastEnd = (state: RootState) => +convertToLocalJSDate(roomIn(state).terms?.roomEndTime) <= now();

/** Enters the room's channel and hears its news until the subscription is refused or fails. Returns the reason. */
function* subscribe({ channel_name, fee, roomEndTime }: RoomTerms): SagaIterator<unknown> {
  let room: Room | undefined;
  const authorise = (socketId: string) =>
    authoriseRoom(channel_name, socketId, {
      user_type: 'doctor',
      id: Number(channel_name.replace('presence-', '')),
      fee,
      room_end_time: roomEndTime,
      video_mode: true,
      audio_mode: true,
    });
  const news = eventChannel<RoomNews>((emit) => {
    room = channels.enter(channel_name, authorise, emit);
    return room.leave;
  }, buffers.expanding());
  try {
    for (;;) {
      const told: RoomNews = yield take(news);
      if (told.news === 'refused') return told.refusal;
      if (told.news === 'connection' && !told.isOpen && (yield select(isConnecting))) return doubt(NO_ANSWER);
      try {
        yield call(takeRoomNews, told, channel_name);
      } catch (error) {
        // One event that cannot be read must not throw the doctor out of the room.
        console.error('News of the room:', error);
      }
      // This tells the patients in the room that their doctor is there, perhaps after an absence.
      if (told.news === 'entered') room?.tell('client-added_member', channel_name);
    }
  } finally {
    news.close();
  }
}

/** Subscribes again and again: an open room goes on when only the network has failed. */
function* subscribeUntilRefused(terms: RoomTerms): SagaIterator<unknown> {
  for (;;) {
    const refusal: unknown = yield call(subscribe, terms);
    if (!isInDoubt(refusal) || (yield select(isConnecting))) return refusal;
    yield delay(RETRY_MS);
  }
}

/**
 * Past its end a room stays open as long as the back end says so. We keep asking, whatever page the doctor is on.
 */
function* lookPastEnd(): SagaIterator {
  for (;;) {
    yield delay(MINUTE_MS);
    if (yield select(isPastEnd)) yield put(doctorRoomRecord.request());
  }
}

/** Ends once the record shows no room: the back end has closed it, or another of the doctor's phones. */
function* waitForClosing(): SagaIterator<true> {
  for (;;) {
    const { payload }: ReturnType<typeof doctorRoomRecord.success> = yield take(
      doctorRoomRecord.types.success,
    );
    const { stage }: DoctorRoom = yield select(roomIn);
    if (!payload.channel_name && stage !== 'connecting') return true;
  }
}

/** Runs from the opening of a room, or from finding it still open, until it is over. A sign-out ends it too. */
function* runRoom({ payload: terms }: ReturnType<typeof doctorRoomOpened>): SagaIterator {
  hideErrorToast();
  yield put(doctorRoomRestored(yield call(keptDoctorRoom.read, terms)));
  const { refusal, isLeft } = yield race({
    refusal: call(subscribeUntilRefused, terms),
    isLeft: take(leaveRoom.types.success),
    isClosed: call(waitForClosing),
    pastEnd: call(lookPastEnd),
  });
  // A doctor who was offline when the room ended is refused on coming back, and that is no failure.
  const hasEnded: boolean = yield select(isPastEnd);
  yield put(doctorRoomClosed());
  // What these hold is about the patients of the room that is over.
  for (const held of [patientStatusChange, encounterStart, patientCount, waitingList, currentPatientRecords])
    yield put(held.reset());
  if (refusal && !hasEnded) {
    const { PusherDoctorDataReducer: read }: RootState = yield select();
    // Without an answer the room may be open all the same. Then its record shows it, and `resume` enters it.
    if (isInDoubt(refusal) && !read.pusherDoctorData?.channel_name) yield put(doctorRoomRecord.outdated());
    // The toast also shows the server's reason, where there is one.
    const text1 = isInDoubt(refusal) ? undefined : t('DoctorInstantScreen:authError');
    return showToast('error', refusal, { text1 });
  }
  // This also drops a record that is still on its way: it would bring the room back.
  yield put(doctorRoomRecord.reset());
  if (!isLeft) showToast('warning', t('DoctorInstantScreen:noExistingRoomError'));
}

/** Enters the doctor's room again if the back end still has it open, as after a restart of the app. */
function* resume({ payload }: ReturnType<typeof doctorRoomRecord.success>): SagaIterator {
  const { stage }: DoctorRoom = yield select(roomIn);
  if (stage !== 'closed') return;
  if (isStillOpen(payload, now())) {
    const { channel_name, roomEndTime } = payload;
    // The record may name no fee, and entering anew without one would make a paid room free.
    const fee: Usd = payload.fee ?? (yield call(keptDoctorRoom.fee, payload)) ?? 0;
    return yield put(doctorRoomOpened({ channel_name, roomEndTime, fee }));
  }
  if (!(yield call(keptDoctorRoom.exists))) return;
  yield put(doctorRoomClosed());
  showToast('warning', t('DoctorInstantScreen:noExistingRoomError'));
}

const KEPT_CHANGES = [
  doctorRoomEntered,
  doctorRoomClosed,
  availabilityChanged,
  patientCalled,
  patientConfirmed,
  patientGone,
  nextPatientAsked,
  consultationStarted,
].map(({ type }) => type);

/** Stores the room for a restart. Before the room is entered, what was stored earlier may still be needed. */
function* keepRoom({ type }: UnknownAction): SagaIterator {
  const room: DoctorRoom = yield select(roomIn);
  if (type !== doctorRoomClosed.type && !isEntered(room)) return;
  try {
    const { PusherDoctorDataReducer: read }: RootState = yield select();
    yield call(keptDoctorRoom.write, room, read.pusherDoctorData);
  } catch {
    console.warn('The room was not kept for a restart');
  }
}

export const doctorRoom: Handlers = [
  // A second opening of the same room changes nothing.
  { types: [doctorRoomOpened.type], work: runRoom, meanwhile: () => {} },
  { types: [doctorRoomRecord.types.success], work: resume },
  patientMoves,
  { types: [...KEPT_CHANGES, doctorRoomRecord.types.success], work: keepRoom, queued: true },
];
