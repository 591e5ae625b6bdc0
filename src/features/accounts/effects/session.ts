import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { chatSignOut } from '@/features/chat/state/chatSignIn';
import { partingRequests } from '@/features/instantRooms/state/partingRequests';
import { doctorProfile } from '@/features/profiles/state/doctorProfile';
import { profileOfRole } from '@/features/profiles/state/ownProfile';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { endLastPushes, removeDeviceTokenFromDb } from '@/foundation/api/AuthApi';
import { handleFirst, setDoubt, type Doubts, type Handlers } from '@/foundation/request';
import { keptDoubts } from '@/foundation/storage/keptDoubts';
import { channels } from '@/platform/channels';
import { notifications } from '@/platform/notifications';
import { supportChat } from '@/platform/supportChat';
import type { RootState } from '@/store/rootReducer';
import { LOGOUT_USER } from '../state/LoginActionTypes';
import {
  logoutUserSuccess,
  setIsLoggedInFalse,
  setIsLoggedInTrue,
  setUserRole,
} from '../state/sessionActions';
import { register, signInByPhone, signInByProvider, type SignedIn } from '../state/signIn';

function* openSession({ role }: SignedIn): SagaIterator {
  yield put(setUserRole(role));
  // The root navigator answers this by opening the role's dashboard.
  yield put(setIsLoggedInTrue());
  yield put(profileOfRole(role).request());
  const left: Doubts = yield call(keptDoubts.takeForOwner);
  for (const [key, doubt] of Object.entries(left)) yield put(setDoubt({ key, doubt }));
}

function* logoutWorker(): SagaIterator {
  // We do not wait for the server: signing out must work at once, and without a connection.
  const state: RootState = yield select();
  void removeDeviceTokenFromDb(() => partingRequests(state));
  channels.disconnect();
  notifications.cancelAll();
  supportChat.resetUser().catch(() => console.warn('The support user was not reset'));
  yield put(logoutUserSuccess());
  yield put(setIsLoggedInFalse());
  yield put(doctorProfile.reset());
  yield put(patientProfile.reset());
  yield put(chatSignOut.request());
}

export const session: Handlers = [
  handleFirst(signInByPhone, { then: openSession }),
  handleFirst(signInByProvider, { then: openSession }),
  handleFirst(register, { then: openSession }),
  { types: [LOGOUT_USER], work: logoutWorker },
  // The chat needs the old push token to stop its notifications, so we replace that token only once the chat
  // is signed out. The app also signs the chat out when it starts without a session.
  {
    types: [chatSignOut.types.success, chatSignOut.types.failure],
    *work() {
      yield call(endLastPushes);
    },
  },
];
