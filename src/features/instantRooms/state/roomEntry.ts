import type { SagaIterator } from 'redux-saga';
import { call, put, select, take } from 'redux-saga/effects';
import { localAction, operation } from '@/foundation/request';
import type { InstantPusherData } from '@/foundation/routes';
import type { PatientRoomStay } from '@/records';
import { isInside, moveStay, rejoinData, stageOf, stayIn, type PatientStay } from './patientStay';
import { readStay } from './readStay';
import { openStay } from './stayRecord';

interface Entry {
  entry: InstantPusherData;
  /** The place in another room, which is given up once this one is certain. */
  earlier?: PatientRoomStay;
}
export const entryBegan = localAction<Entry>('INSTANT_ROOM_ENTRY_BEGAN');
/** Without a refusal the patient has a place in the room. */
export const entryEnded = localAction<{ refusal?: unknown }>('INSTANT_ROOM_ENTRY_ENDED');

const recordOf = (entry: InstantPusherData): Partial<PatientRoomStay> => ({
  channelName: entry.channel_name,
  problemDetails: entry.problemDes,
  status: entry.initialStatus === 'pending' ? 101 : entry.initialStatus,
  isPayWithPromo: entry.isPromo,
  promoMeta: entry.promoMeta,
});

/** The room in which the phone knows of a place: what became of it decides whether there is anything to enter. */
function* enterAgain(asked: InstantPusherData, stage: PatientStay['stage']): SagaIterator {
  let read: Partial<PatientRoomStay>;
  try {
    read = yield call(readStay, asked.channel_name);
  } catch (failure) {
    // Not known: a place may be kept on that, but never booked.
    if (asked.isNewAppointment) throw failure;
    return isInside(stage) ? undefined : asked;
  }
  // Who waits in line keeps the place until the server says what became of it.
  if (!read.status && isInside(stage)) return;
  const open = openStay(read);
  if (open && !isInside(stage)) return rejoinData(open);
  if (!open && asked.isNewAppointment) return asked;
  if (!isInside(stage)) yield put(moveStay({ to: 'entering', record: recordOf(asked) }));
  yield put(moveStay({ to: read.status ? stageOf(read.status) : 'closed', record: read }));
}

/** One entry is decided at a time: the one under way may be a booking, which nobody else would hear of. */
function* entryElsewhere({ channel_name }: InstantPusherData): SagaIterator {
  for (;;) {
    const { stage, record }: PatientStay = yield select(stayIn);
    if (stage !== 'entering' || record?.channelName === channel_name) return;
    yield take(entryEnded.type);
  }
}

function* enter(asked: InstantPusherData): SagaIterator<true> {
  yield call(entryElsewhere, asked);
  const { stage, record }: PatientStay = yield select(stayIn);
  const isKnown = record?.channelName === asked.channel_name;
  if (!isKnown || stage !== 'entering') {
    const entry: InstantPusherData | undefined = isKnown ? yield call(enterAgain, asked, stage) : asked;
    if (!entry) return true;
    yield put(moveStay({ to: 'entering', record: recordOf(entry) }));
    yield put(entryBegan({ entry, earlier: isKnown ? undefined : openStay(record) }));
  }
  const { payload }: ReturnType<typeof entryEnded> = yield take(entryEnded.type);
  if ('refusal' in payload) throw payload.refusal;
  return true;
}

/** Takes the patient into a room, or back to the stay there. It ends when the place is certain or refused. */
export const roomEntry = operation({
  type: 'ENTER_INSTANT_ROOM',
  field: 'instantRoomEntry',
  run: enter,
});
