import type { SagaIterator } from 'redux-saga';
import { call, delay, select } from 'redux-saga/effects';
import { isInDoubt, statusOf } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import { notSignedIn, setDoubt, type Handlers } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { InstantLeaveRoomRequest } from '@/records';
import { askForStay } from '../state/askForStay';
import { leaveRoom } from '../state/leaveRoom';
import { owedLeaves } from '../state/owedLeaves';
import { stayIn, type PatientStay } from '../state/patientStay';
import { openStay } from '../state/stayRecord';
import { entryEnded } from './enterRoom';
import { RETRY_MS } from './retryMs';
import { refreshMoney } from './visit';

/** Nothing is settled without the server's answer. */
function* leave(data: InstantLeaveRoomRequest): SagaIterator {
  let isRefused = false;
  try {
    if ((yield call(leaveRoom.run, { data }, { type: leaveRoom.types.request })) === notSignedIn) return;
  } catch (failure) {
    if (isInDoubt(failure) || statusOf(failure) === 401) return;
    isRefused = true;
  }
  // Refused because it is left already, or agreed to though the doctor has begun the call: the record tells.
  const isKept: boolean = yield call(() =>
    askForStay(data.channel_name).then(
      (stay) => !!openStay(stay),
      () => isRefused,
    ),
  );
  if (isKept) showToast('error', t('AppointmentsScreen:earlierRoomKept'));
  yield call(owedLeaves.settle, data.channel_name);
  yield call(refreshMoney);
}

function* leaveAll(): SagaIterator {
  for (;;) {
    const owed: InstantLeaveRoomRequest[] = yield call(owedLeaves.read);
    if (owed.length === 0) return;
    for (const data of owed) {
      const { record }: PatientStay = yield select(stayIn);
      // Who is on the way back there may keep the place.
      if (record?.channelName !== data.channel_name) yield call(leave, data);
    }
    yield delay(RETRY_MS);
  }
}

/** An entry may have left another room behind. What was kept comes back as a doubt, at the start or a sign-in. */
export const leaveOwedRooms: Handlers = [
  { types: [entryEnded.type, setDoubt.type], work: leaveAll, latest: true },
];
