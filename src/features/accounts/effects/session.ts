import type { SagaIterator } from 'redux-saga';
import { put, select, takeEvery } from 'redux-saga/effects';
import { partingRequests } from '@/features/instantRooms/state/partingRequests';
import { removeDeviceTokenFromDb } from '@/foundation/api/AuthApi';
import { handleFirst, together } from '@/foundation/request';
import { channels } from '@/platform/channels';
import { notifications } from '@/platform/notifications';
import { supportChat } from '@/platform/supportChat';
import {
  clearDoctorData,
  clearPatientData,
  fetchOwnProfileAction,
  logoutUserSuccess,
  sendbirdLogout,
  setIsLoggedInFalse,
  setIsLoggedInTrue,
  setUserRole,
} from '@/store/actions';
import type { RootState } from '@/store/rootReducer';
import { LOGOUT_USER } from '../state/LoginActionTypes';
import { register, signInByPhone, signInByProvider, type SignedIn } from '../state/signIn';

function* openSession({ role }: SignedIn): SagaIterator {
  yield put(setUserRole(role));
  // The root navigator answers this by opening the role's dashboard.
  yield put(setIsLoggedInTrue());
  yield put(fetchOwnProfileAction(role));
}

function* logoutWorker(): SagaIterator {
  // Not waited for: signing out must work at once, and without a connection.
  const state: RootState = yield select();
  void removeDeviceTokenFromDb(() => partingRequests(state));
  channels.disconnect();
  notifications.cancelAll();
  supportChat.resetUser().catch(() => console.warn('The support user was not reset'));
  yield put(logoutUserSuccess());
  yield put(setIsLoggedInFalse());
  yield put(clearDoctorData());
  yield put(clearPatientData());
  yield put(sendbirdLogout());
}

const watchUserLogin = () => handleFirst(signInByPhone, { then: openSession });
const watchSocialLogin = () => handleFirst(signInByProvider, { then: openSession });
const watchSaveUser = () => handleFirst(register, { then: openSession });
function* watchUserLogout(): SagaIterator {
  yield takeEvery(LOGOUT_USER, logoutWorker);
}

export const watchSession = together(watchUserLogin, watchSocialLogin, watchSaveUser, watchUserLogout);
