/**
 * How a patient enters an instant room: `enter` runs when a screen asks for it, `bePresent` connects to the room's
 * channel, and `authorise` asks the back end to admit the patient, who then has a place or is refused. What the
 * room tells after that is handled in `insideRoom.ts`.
 */
import { buffers, channel, type SagaIterator } from 'redux-saga';
import { call, put, race, select, take } from 'redux-saga/effects';
import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { doubt, messageOf, NO_ANSWER } from '@/foundation/api/failure';
import { now } from '@/foundation/clock';
import { parseJson } from '@/foundation/format/parseJson';
import { keepDraft } from '@/foundation/forms/DraftsReducer';
import { t } from '@/foundation/i18n';
import { handle, localAction, runAsStep, type Doubt, type Handlers, type Made } from '@/foundation/request';
import type { InstantPusherData } from '@/foundation/routes';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { showToast } from '@/foundation/toast/toastState';
import type { ChannelAuthorisation } from '@/platform/channels/types';
import type { PatientProfile, PatientRoomStay, PromoMeta } from '@/records';
import type { RootState } from '@/store/rootReducer';
import {
  bookRoomOnce,
  giveUpTries,
  requestAdmission,
  type Booked,
  type AdmissionRequest,
} from '../state/bookRoomOnce';
import { leaveDecided } from '../state/leaveRoom';
import { pendingLeaves } from '../state/pendingLeaves';
import {
  checkStay,
  isInside,
  isOver,
  moveStay,
  rejoinData,
  stageOf,
  stayIn,
  type PatientStay,
} from '../state/patientStay';
import { readStay } from '../state/readStay';
import { entryDraftKey, roomEntry } from '../state/roomEntry';
import { joinableStay, openStay, standingStay } from '../state/stayRecord';
import { findStayElsewhere } from './findStayElsewhere';
import { takeNews, tellOfJoining, untilOver } from './insideRoom';
import { enterChannel, refreshMoney, type AuthorisationNeeded, type Presence, type Told } from './presence';

interface Entry {
  entry: InstantPusherData;
  /** The place in another room, which is given up once this one is certain. */
  earlier?: PatientRoomStay;
  /** The patient has the stay already: even if he is not admitted now, there is a call to go back to. */
  isAdmitted?: boolean;
}
const entryBegan = localAction<Entry>('INSTANT_ROOM_ENTRY_BEGAN');
/** Without a refusal the patient has a place in the room. */
export const entryEnded = localAction<{ refusal?: unknown }>('INSTANT_ROOM_ENTRY_ENDED');

/** Runs when a screen asks for an entry. It ends when the patient has a place in the room, or is refused. */
function* enter(asked: InstantPusherData): SagaIterator<true> {
  yield call(leaveDecided, asked.channel_name);
  yield call(entryElsewhere, asked);
  if (asked.isNewAppointment) yield call(findStayElsewhere);
  const { stage, record }: PatientStay = yield select(stayIn);
  const isHere = record?.channelName === asked.channel_name;
  if (!isHere || stage !== 'entering') {
    const isKnown = isHere || (yield call(isLeavePending, asked));
    const entry: InstantPusherData | undefined = isKnown
      ? yield call(enterAgain, asked, isHere ? stage : 'none')
      : asked;
    if (!entry) return true;
    const isKept = isHere && !entry.isNewAppointment;
    yield put(
      moveStay({ to: 'entering', record: { ...recordOf(entry), ...(!isKept && { knownSince: now() }) } }),
    );
    yield put(entryBegan({ entry, earlier: isHere ? undefined : joinableStay(record) }));
  }
  const { payload }: ReturnType<typeof entryEnded> = yield take(entryEnded.type);
  if ('refusal' in payload) throw payload.refusal;
  return true;
}

/** Waits until an entry to another room is decided: a new entry would cancel that one, which may be a booking. */
function* entryElsewhere({ channel_name }: InstantPusherData): SagaIterator {
  for (;;) {
    const { stage, record }: PatientStay = yield select(stayIn);
    if (stage !== 'entering' || record?.channelName === channel_name) return;
    yield take(entryEnded.type);
  }
}

/** Whether the patient has left this room, but the server has not answered yet. Until then the place may remain. */
const isLeavePending = async ({ channel_name }: InstantPusherData) =>
  (await pendingLeaves.read()).some(({ data }) => data.channel_name === channel_name);

const recordOf = (entry: InstantPusherData): Partial<PatientRoomStay> => ({
  channelName: entry.channel_name,
  problemDetails: entry.problemDes,
  status: entry.initialStatus === 'pending' ? Status.INSTANT_PENDING : entry.initialStatus,
  isPayWithPromo: entry.isPromo,
  promoMeta: entry.promoMeta,
});

/**
 * Enters a room where this phone knows of a place. What has become of that place decides whether there is
 * anything to enter.
 */
function* enterAgain(asked: InstantPusherData, stage: PatientStay['stage']): SagaIterator {
  let read: Partial<PatientRoomStay>;
  try {
    read = yield call(readStay, asked.channel_name);
  } catch (failure) {
    // We don't know what became of the place. The patient may go back to it, but not book another.
    if (asked.isNewAppointment) throw failure;
    return isInside(stage) ? undefined : asked;
  }
  // A patient who waits in line keeps the place until the server says what became of it.
  if (!read.status && isInside(stage)) return;
  const open = openStay(read);
  if (open && !isInside(stage)) return rejoinData(open);
  if (!standingStay(read) && asked.isNewAppointment) return asked;
  // The server knows of no stay any more, so nobody can say how it ended.
  if (!read.status) {
    yield put(moveStay({ to: 'none' }));
    throw t('AppointmentsScreen:placeGone');
  }
  if (!isInside(stage)) yield put(moveStay({ to: 'entering', record: recordOf(asked) }));
  yield put(moveStay({ to: stageOf(read.status), record: read }));
  // The doctor may call again, so the patient listens to the room once more.
  const begun = joinableStay(read);
  if (begun && !isInside(stage)) yield put(entryBegan({ entry: rejoinData(begun), isAdmitted: true }));
}

/** Listens to the room for the whole stay, from the request for admission until the end. */
function* bePresent({ payload }: ReturnType<typeof entryBegan>): SagaIterator {
  const { entry, earlier, isAdmitted = false } = payload;
  const told = channel<Told>(buffers.expanding());
  let presence: Presence | undefined;
  try {
    const held: PatientProfile | null = yield select(
      (state: RootState) => state.PatientProfileReducer.patientProfile,
    );
    const { id: patientId }: PatientProfile = held ?? (yield call(() => runAsStep(patientProfile)));
    const room = enterChannel({ entry, told });
    presence = { entry, earlier, patientId, told, room, isAdmitted };
    yield race([call(follow, presence), call(tellOfJoining, presence), call(untilOver)]);
    const { stage }: PatientStay = yield select(stayIn);
    if (!isOver(stage)) presence.room.tell('client-removed_patient', 'Removed');
    // We show this toast here since the decline may be known from the record alone.
    if (stage === 'declined') {
      showToast('warning', t('notificationsScr:appointmentRejected'));
      // When the room has named no reason, the record may.
      yield put(checkStay());
    }
    // The fee may have come back.
    yield call(refreshMoney);
  } catch (refusal) {
    yield call(endEntry, presence ?? { entry, earlier }, refusal);
  } finally {
    presence?.room.leave();
  }
}

/**
 * Throws the reason when the patient is not admitted. We don't wait for a later connection: it could book a
 * place after the patient has given up.
 */
function* follow(presence: Presence): SagaIterator {
  for (;;) {
    const told: Told = yield take(presence.told);
    if (!presence.isAdmitted && told.news === 'refused') throw told.refusal;
    if (!presence.isAdmitted && told.news === 'connection' && !told.isOpen) throw doubt(NO_ANSWER);
    try {
      yield told.news === 'authorisationNeeded'
        ? call(admitOrRefuse, presence, told)
        : call(takeNews, presence, told);
    } catch (error) {
      // One odd message must not cost the patient the place.
      console.warn('News of the room was not understood:', messageOf(error));
    }
  }
}

/** Asks the back end about a new connection, and gives its answer to the channels service's client. */
function* admitOrRefuse(presence: Presence, { socketId, admit, refuse }: AuthorisationNeeded): SagaIterator {
  try {
    admit(yield call(authorise, presence, socketId));
  } catch (failure) {
    refuse(failure);
  }
}

/**
 * Asks the back end to admit the patient. When a patient books, the first connection books the place. Reconnecting
 * does not book again, but sends what the stay's record says by then.
 */
function* authorise(presence: Presence, socketId: string): SagaIterator<ChannelAuthorisation> {
  const { entry, patientId, earlier } = presence;
  if (entry.isNewAppointment && !presence.isAdmitted) {
    const before: Doubt<AdmissionRequest> | undefined = yield select(bookRoomOnce.doubtIn);
    const booked: Made<Booked> = yield call(bookRoomOnce.run, { socketId, patientId, entry, earlier });
    const { authorisation, stay } = booked;
    if (stay && stay.channelName !== entry.channel_name) {
      presence.earlier = stay;
      throw t('AppointmentWizard:bookedByEarlierTry');
    }
    if (before) yield call(giveUpTries, before.tries, entry.channel_name);
    yield call(takePlace, presence);
    if (authorisation) return authorisation;
  }
  const { record }: PatientStay = yield select(stayIn);
  const admitted: ChannelAuthorisation = yield call(requestAdmission, {
    socketId,
    patientId,
    entry: rejoinData(record!),
    earlier: presence.isAdmitted ? undefined : earlier,
  });
  if (!presence.isAdmitted) yield call(takePlace, presence);
  return admitted;
}

function* takePlace(presence: Presence): SagaIterator {
  const { record }: PatientStay = yield select(stayIn);
  presence.isAdmitted = true;
  yield put(moveStay({ to: stageOf(record!.status) }));
  if (presence.entry.isNewAppointment) {
    yield put(keepDraft({ key: entryDraftKey(presence.entry.channel_name) }));
    yield call(refreshMoney);
    if (parseJson<PromoMeta>(presence.entry.promoMeta)?.promoCode) yield call(deviceStorage.remove, 'promo');
  }
  yield put(entryEnded({}));
}

/** Ends an entry that was refused. A patient who had a place before goes back to it. */
function* endEntry({ entry, earlier }: Pick<Presence, 'entry' | 'earlier'>, refusal: unknown): SagaIterator {
  const { record }: PatientStay = yield select(stayIn);
  // A patient who was refused when going back to a room may still have the place there: its record tells.
  const left = joinableStay(earlier ?? (entry.isNewAppointment ? undefined : record));
  const lost: Doubt<AdmissionRequest> | undefined = yield select(bookRoomOnce.doubtIn);
  if (left && standingStay(left) && lost) {
    yield call(giveUpTries, lost.tries, left.channelName);
    yield call(bookRoomOnce.forget);
  }
  yield put(moveStay(left ? { to: 'held', record: left } : { to: 'none' }));
  yield put(entryEnded({ refusal }));
  // To enter this room the app has left the channel of the other one, where the patient still waits.
  if (earlier && left) yield put(roomEntry.request(rejoinData(left)));
  else yield put(checkStay());
}

export const enterRoom: Handlers = [
  handle({ ...roomEntry, run: enter }),
  // This runs apart from any screen: the patient keeps the place in line on every page, until the stay is
  // over.
  { types: [entryBegan.type], work: bePresent, latest: true },
];
