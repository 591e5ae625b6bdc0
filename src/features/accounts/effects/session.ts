import type { SagaIterator } from 'redux-saga';
import { all, call, put, takeEvery, takeLeading } from 'redux-saga/effects';
import { Endpoints, messageOf, withQuery } from '@/foundation/api';
import { isRefusal, postJwtLogin, postJwtRegister, removeDeviceTokenFromDb } from '@/foundation/api/AuthApi';
import { device } from '@/platform/device';
import { socialSignIn } from '@/platform/socialSignIn';
import type { LoginRequest, LoginResponse, RegisterRequest, SocialLoginRequest } from '@/records';
import {
  apiError,
  clearDoctorData,
  clearPatientData,
  logoutUserSuccess,
  setIsLoggedInFalse,
  toggleErrorSuccessAction,
  type Credentials,
  type loginSocial,
  type loginUser,
  type saveUser,
} from '@/store/actions';
import { LOGIN_SOCIAL, LOGIN_USER, LOGOUT_USER, SAVE_USER } from '../state/LoginActionTypes';
import { openSession } from './openSession';

/** What the server expects to be told; it does not follow the app's version. */
const LOGIN_VERSION = '1.4.0';

function authenticate({ phoneNumber, password, rememberMe }: Credentials) {
  const request: LoginRequest = {
    username: phoneNumber,
    password,
    rememberMe,
    version: LOGIN_VERSION,
    platform: device.os,
  };
  return postJwtLogin(Endpoints.AUTHENTICATE, request);
}

async function registerAndAuthenticate(request: RegisterRequest) {
  const { affiliateCode, user } = request;
  const query = affiliateCode ? { affiliateCode, platform: device.platformCode } : {};
  try {
    await postJwtRegister(withQuery(Endpoints.NEW_PATIENT_REGISTER_URL, query), request);
  } catch (refusal) {
    if (!isRefusal(refusal)) throw refusal;
    // An earlier try may have made the account and lost its answer or its sign-in: the password tells.
    return authenticate(user).catch((failure) => Promise.reject(isRefusal(failure) ? refusal : failure));
  }
  return authenticate(user);
}

function* report(logPrefix: string, failure: unknown): SagaIterator {
  console.warn(logPrefix, messageOf(failure));
  yield put(apiError(failure));
}

function* loginWorker(user: Credentials): SagaIterator {
  try {
    yield call(openSession, yield call(authenticate, user));
  } catch (failure) {
    yield call(report, 'login error login:', failure);
  }
}

function* socialLoginWorker(data: SocialLoginRequest): SagaIterator {
  // Before the post, so that somebody who is refused can choose another account.
  socialSignIn.forgetGoogleAccount();
  try {
    const reply: LoginResponse = yield call(postJwtLogin, Endpoints.SOCIAL_LOGIN_URL, data);
    yield call(openSession, reply);
    if (reply.register !== false) yield put(toggleErrorSuccessAction());
  } catch (failure) {
    yield call(report, 'login error socialLoginUser:', failure);
  }
}

function* registerWorker(user: RegisterRequest): SagaIterator {
  try {
    yield call(openSession, yield call(registerAndAuthenticate, user));
  } catch (failure) {
    yield call(report, 'login error register:', failure);
  }
}

function* logoutWorker(): SagaIterator {
  // Not waited for: signing out must work at once, and without a connection.
  void removeDeviceTokenFromDb();
  yield put(logoutUserSuccess());
  yield put(setIsLoggedInFalse());
  yield put(clearDoctorData());
  yield put(clearPatientData());
}

// A second press while the first is under way starts nothing.
const watchUserLogin = () =>
  takeLeading(LOGIN_USER, ({ payload }: ReturnType<typeof loginUser>) => loginWorker(payload.user));
const watchSocialLogin = () =>
  takeLeading(LOGIN_SOCIAL, ({ payload }: ReturnType<typeof loginSocial>) => socialLoginWorker(payload.data));
const watchSaveUser = () =>
  takeLeading(SAVE_USER, ({ payload }: ReturnType<typeof saveUser>) => registerWorker(payload.user));
const watchUserLogout = () => takeEvery(LOGOUT_USER, logoutWorker);

export function* watchSession(): SagaIterator {
  yield all([watchUserLogin(), watchSocialLogin(), watchSaveUser(), watchUserLogout()]);
}
