import type { SagaIterator } from 'redux-saga';
import { call, delay, put, select } from 'redux-saga/effects';
import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import { isInDoubt, messageOf, statusOf } from '@/foundation/api/failure';
import { now } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import { setDoubt, type Handlers } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { PatientRoomStay } from '@/records';
import { askForStay } from '../state/askForStay';
import { leaveRoom } from '../state/leaveRoom';
import { pendingLeaves, type PendingLeave } from '../state/pendingLeaves';
import { hearOfStay, isInside, stayIn, type PatientStay } from '../state/patientStay';
import { openStay } from '../state/stayRecord';
import { entryEnded } from './enterRoom';
import { RETRY_MS } from './retryMs';
import { refreshMoney } from './presence';

/** Returns nothing after a refusal, which is an answer too. Throws if there was no answer, or no valid session. */
function* ask(request: () => unknown): SagaIterator {
  try {
    return yield call(request);
  } catch (failure) {
    if (isInDoubt(failure) || statusOf(failure) === 401) throw failure;
  }
}

const isNoStay = (answer?: Partial<PatientRoomStay>) => !!answer && !answer.status;

/**
 * Tells the patient that the place is still there after the leave: the server has refused it, or the doctor
 * has begun the call.
 */
function* tellOfKept({ status, appointmentId: earlierCall }: Partial<PatientRoomStay>): SagaIterator {
  const { stage }: PatientStay = yield select(stayIn);
  if (status === Status.INSTANT_STARTED && earlierCall && isInside(stage))
    return yield put(hearOfStay({ question: 'joinEarlier', earlierCall }));
  showToast('error', t('AppointmentsScreen:earlierRoomKept'), { ofElsewhere: true });
}

function* leave({ data, expectedUntil }: PendingLeave): SagaIterator {
  const read = () => askForStay(data.channel_name);
  const settle = call(pendingLeaves.settle, data.channel_name);
  /** Whether this is the place that was left. Either the stay or the leave may lack the appointment's id. */
  const isPlace = (stay?: Partial<PatientRoomStay>) =>
    !!openStay(stay) &&
    (!data.appointmentId || !stay?.appointmentId || stay.appointmentId === data.appointmentId);

  // By now the stay may be over, or there may be another one in the same room.
  const before: Partial<PatientRoomStay> | undefined = yield call(ask, read);
  if (expectedUntil && !isPlace(before)) {
    if (now() > expectedUntil) yield settle;
    return;
  }
  if (isPlace(before) || !before?.status) {
    try {
      yield call(ask, () => leaveRoom.run({ data }, { type: leaveRoom.types.request }));
    } catch (failure) {
      // Without a stay to give up, a server may answer with an error. Then the leave is settled all the same.
      if (!isNoStay(before) || !isNoStay(yield call(ask, read))) throw failure;
    }
    const after: Partial<PatientRoomStay> | undefined = yield call(ask, read);
    if (isPlace(after)) yield call(tellOfKept, after!);
    else if (expectedUntil) showToast('warning', t('AppointmentsScreen:lateBookingGivenUp'));
  }
  yield settle;
  yield call(refreshMoney);
}

function* leaveAll(): SagaIterator {
  for (;;) {
    const pending: PendingLeave[] = yield call(pendingLeaves.read);
    if (pending.length === 0) return;
    for (const each of pending) {
      const { record }: PatientStay = yield select(stayIn);
      // The patient is in this room again, or on the way there, and may keep the place.
      if (record?.channelName === each.data.channel_name) continue;
      try {
        yield call(leave, each);
      } catch (failure) {
        console.warn('The earlier room was not left:', messageOf(failure));
      }
    }
    yield delay(RETRY_MS);
  }
}

/**
 * Runs after an entry, since the patient may have left another room for it. `setDoubt` also starts it: at the
 * app's start and at a sign-in it restores the requests that got no answer, and leaves may be among them.
 */
export const sendPendingLeaves: Handlers = [
  { types: [entryEnded.type, setDoubt.type], work: leaveAll, latest: true },
];
