import { buffers, channel, type SagaIterator } from 'redux-saga';
import { call, delay, put, race, select, take, takeEvery, takeLatest } from 'redux-saga/effects';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { doubt, isInDoubt, messageOf, NO_ANSWER } from '@/foundation/api/failure';
import { handle, runAsStep } from '@/foundation/request';
import type { PatientProfile, PatientRoomStay } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { leaveRoom, patientLeaves } from '../state/leaveRoom';
import {
  checkStay,
  hearOfStay,
  isInside,
  joinFromRoom,
  moveStay,
  rejoinData,
  stageOf,
  stayIn,
  type PatientStay,
} from '../state/patientStay';
import { readStay } from '../state/readStay';
import { entryBegan, entryEnded, roomEntry } from '../state/roomEntry';
import { openStay } from '../state/stayRecord';
import { isDoctorOf, takeRoomEvent, type RoomEvent } from './roomEvents';
import { enterChannel, openDoor, refreshMoney, type Told, type Visit } from './visit';

const RETRY_MS = 5000;

/** Two places in line would be paid for, and only one is heard. */
function* giveUpEarlier({ payload: { earlier } }: ReturnType<typeof entryBegan>): SagaIterator {
  if (!earlier) return;
  const { payload }: ReturnType<typeof entryEnded> = yield take(entryEnded.type);
  if ('refusal' in payload) return;
  const { id }: PatientProfile = yield select(
    (state: RootState) => state.PatientProfileReducer.patientProfile,
  );
  for (;;) {
    try {
      yield call(leaveRoom.run, patientLeaves(earlier, id), { type: leaveRoom.types.request });
      return yield call(refreshMoney);
    } catch (failure) {
      console.warn('The earlier room was not left:', messageOf(failure));
      if (!isInDoubt(failure)) return;
    }
    yield delay(RETRY_MS);
  }
}

/** Sends the patient back, to the place held before where there is one. */
function* endEntry({ entry, earlier }: Pick<Visit, 'entry' | 'earlier'>, refusal: unknown): SagaIterator {
  const { record }: PatientStay = yield select(stayIn);
  // Who was refused at the return has not lost the place by that: its record tells.
  const left = openStay(earlier ?? (entry.isNewAppointment ? undefined : record));
  yield put(moveStay(left ? { to: 'held', record: left } : { to: 'none' }));
  yield put(entryEnded({ refusal }));
  // Entering this room has silenced the other one, where the patient still waits.
  if (earlier && left) yield put(roomEntry.request(rejoinData(left)));
  else yield put(checkStay());
}

/** The place is still there, unless its record says otherwise. */
function* comeBack(visit: Visit): SagaIterator {
  yield put(hearOfStay({ isConnected: false }));
  try {
    const read: Partial<PatientRoomStay> = yield call(readStay, visit.entry.channel_name);
    if (read.status && !openStay(read))
      return yield put(moveStay({ to: stageOf(read.status), record: read }));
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
      visit.room.tell('client-added_new_patient', 'Added');
      yield put(hearOfStay({ isConnected: true, isDoctorAway: false }));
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

/** Ends with the reason when the patient is not let in. A later connection must not book unseen. */
function* follow(visit: Visit): SagaIterator {
  for (;;) {
    const told: Told = yield take(visit.told);
    if (!visit.isAdmitted && told.news === 'refused') throw told.refusal;
    if (!visit.isAdmitted && told.news === 'connection' && !told.isOpen) throw doubt(NO_ANSWER);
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
    const room = enterChannel({ entry, told });
    visit = { entry, earlier, patientId, told, room, isAdmitted: false };
    yield race([call(follow, visit), call(tellOfJoining, visit), call(untilOver)]);
    const { stage }: PatientStay = yield select(stayIn);
    if (stage === 'none') visit.room.tell('client-removed_patient', 'Removed');
    // What was paid has come back.
    yield call(refreshMoney);
  } catch (refusal) {
    yield call(endEntry, visit ?? { entry, earlier }, refusal);
  } finally {
    visit?.room.leave();
  }
}

export const watchRoomEntry = () => handle(roomEntry);

export function* watchEarlierPlace(): SagaIterator {
  yield takeEvery(entryBegan.type, giveUpEarlier);
}

/** The one listener of the room: the patient keeps the place in line on whichever screen, until the stay is over. */
export function* watchPatientRoom(): SagaIterator {
  yield takeLatest(entryBegan.type, visitRoom);
}
