import { buffers, channel, type SagaIterator } from 'redux-saga';
import { call, delay, put, race, select, take, takeLatest } from 'redux-saga/effects';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { doubt, isInDoubt, messageOf, NO_ANSWER, statusOf } from '@/foundation/api/failure';
import { handle, runAsStep } from '@/foundation/request';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type { PatientId, PatientProfile, PatientRoomStay } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { changedByStay } from '../state/changedByStay';
import { leaveRoom, patientLeaves } from '../state/leaveRoom';
import {
  checkStay,
  hearOfStay,
  heldStay,
  isInside,
  joinFromRoom,
  moveStay,
  openStay,
  rejoinData,
  stageOf,
  type PatientStay,
} from '../state/patientStay';
import { readStay } from '../state/readStay';
import { entryBegan, entryEnded, roomEntry } from '../state/roomEntry';
import { isDoctorOf, takeRoomEvent, type RoomEvent } from './roomEvents';
import { enterChannel, openDoor, stayIn, type Told, type Visit } from './visit';

const RETRY_MS = 5000;

/** Two places in line would be paid for, and only one is heard. */
function* giveUp(stay: PatientRoomStay, patientId: PatientId): SagaIterator {
  try {
    yield call(leaveRoom.run, patientLeaves(stay, patientId), { type: leaveRoom.types.request });
  } catch (failure) {
    console.warn('The earlier room was not left:', messageOf(failure));
  }
}

function* refreshMoney(): SagaIterator {
  for (const read of changedByStay) yield put(read.outdated());
}

function* comeIn(visit: Visit): SagaIterator {
  const { record }: PatientStay = yield select(stayIn);
  visit.room.tell('client-added_new_patient', 'Added');
  if (!visit.hasEntered) {
    visit.hasEntered = true;
    yield put(moveStay({ to: stageOf(record!.status) }));
    yield put(entryEnded({}));
    if (visit.entry.isNewAppointment) {
      yield call(refreshMoney);
      yield call(deviceStorage.remove, 'promo');
    }
    if (visit.earlier) yield call(giveUp, visit.earlier, visit.patientId);
  }
  yield put(hearOfStay({ isConnected: true, isDoctorAway: false }));
  yield put(checkStay());
}

/** Nothing has been booked by this entry, and the patient can still be sent back. */
const isTrying = ({ entry, hasEntered, isBooked }: Visit) =>
  !hasEntered && !(entry.isNewAppointment && isBooked);

/** Sends the patient back, to the place held before where there is one. */
function* endEntry({ entry, earlier }: Pick<Visit, 'entry' | 'earlier'>, refusal: unknown): SagaIterator {
  const { record }: PatientStay = yield select(stayIn);
  const isUnknown = !entry.isNewAppointment && (isInDoubt(refusal) || !statusOf(refusal));
  const left = openStay(earlier ?? (isUnknown ? record : undefined));
  yield put(entryEnded({ refusal }));
  yield put(moveStay(left ? { to: 'held', record: left } : { to: 'none' }));
}

/** On the way in a refusal ends the try. Later the place is still there, unless its record says otherwise. */
function* takeRefusal(visit: Visit, refusal: unknown): SagaIterator {
  if (isTrying(visit)) return yield call(endEntry, visit, refusal);
  yield put(hearOfStay({ isConnected: false }));
  try {
    const read: Partial<PatientRoomStay> = yield call(readStay, visit.entry.channel_name);
    if (!openStay(read))
      return yield put(moveStay({ to: read.status ? stageOf(read.status) : 'closed', record: read }));
  } catch {
    // Neither can be reached: the connection is at fault.
  }
  yield delay(RETRY_MS);
  visit.room = enterChannel(visit);
}

function* takeNews(visit: Visit, told: Told): SagaIterator {
  const { entry, patientId } = visit;
  switch (told.news) {
    case 'atTheDoor':
      return yield call(openDoor, visit, told);
    case 'entered':
      return yield call(comeIn, visit);
    case 'refused':
      return yield call(takeRefusal, visit, told.refusal);
    case 'connection':
      // The way back is an entry of its own. Who is not in yet must not be booked in by a later connection.
      if (told.isOpen) return;
      if (isTrying(visit)) return yield call(takeRefusal, visit, doubt(NO_ANSWER));
      return yield put(hearOfStay({ isConnected: false }));
    case 'memberAdded':
      if (isDoctorOf(entry.channel_name, told.member)) yield put(hearOfStay({ isDoctorAway: false }));
      return;
    case 'event':
      yield call(takeRoomEvent, told as RoomEvent, { channel: entry.channel_name, patientId }, told.sender);
  }
}

function* follow(visit: Visit): SagaIterator {
  for (;;) {
    const told: Told = yield take(visit.told);
    try {
      yield call(takeNews, visit, told);
    } catch (error) {
      // One odd message must not cost the patient the place.
      console.warn('News of the room was not understood:', messageOf(error));
    }
  }
}

function* untilOver(): SagaIterator {
  while (isInside((yield select(stayIn)).stage))
    yield take([moveStay.type, leaveRoom.types.request, leaveRoom.types.success]);
}

/** Every patient in the room hears this, so it says nothing of the complaint or the code. */
function* tellOfJoining(visit: Visit): SagaIterator {
  for (;;) {
    yield take(joinFromRoom.type);
    const { record }: PatientStay = yield select(stayIn);
    const { problemDetails, promoMeta, ...told } = record!;
    visit.room.tell('client-patient_joined_encounter', told);
  }
}

function* visitRoom({ payload: { entry, earlier } }: ReturnType<typeof entryBegan>): SagaIterator {
  const told = channel<Told>(buffers.expanding());
  let visit: Visit | undefined;
  try {
    const held: PatientProfile | null = yield select(
      (state: RootState) => state.PatientProfileReducer.patientProfile,
    );
    const { id: patientId }: PatientProfile = held ?? (yield call(() => runAsStep(patientProfile)));
    const isBooked = !entry.isNewAppointment;
    const room = enterChannel({ entry, told });
    visit = { entry, earlier, patientId, told, room, isBooked, hasEntered: false };
    yield race([call(follow, visit), call(tellOfJoining, visit), call(untilOver)]);
    const { stage }: PatientStay = yield select(stayIn);
    if (!visit.hasEntered) {
      // Entering this room has silenced the other one, where the patient still waits.
      const held: PatientRoomStay | undefined = yield select(heldStay);
      if (visit.earlier && held) yield put(roomEntry.request(rejoinData(held)));
      return;
    }
    if (stage === 'none') visit.room.tell('client-removed_patient', 'Removed');
    // What was paid has come back.
    yield call(refreshMoney);
  } catch (refusal) {
    yield call(endEntry, { entry, earlier }, refusal);
  } finally {
    visit?.room.leave();
  }
}

export const watchRoomEntry = () => handle(roomEntry);

/** The one listener of the room: the patient keeps the place in line on whichever screen, until the stay is over. */
export function* watchPatientRoom(): SagaIterator {
  yield takeLatest(entryBegan.type, visitRoom);
}
