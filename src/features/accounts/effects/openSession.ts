import { jwtDecode } from 'jwt-decode';
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { Endpoints } from '@/foundation/api';
import { getRequestData, saveDeviceTokenToDB } from '@/foundation/api/AuthApi';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import type { AccountClaims, LoginResponse } from '@/records';
import { fetchOwnProfileAction, loginSuccess, setIsLoggedInTrue, setUserRole } from '@/store/actions';

async function keepOnDevice(token: string, claims: AccountClaims, profile: unknown) {
  try {
    await sessionToken.set(token);
    await deviceStorage.set('profile', JSON.stringify(profile));
    // Last, because start-up takes this key to mean "signed in".
    await deviceStorage.set('accountInfo', JSON.stringify(claims));
  } catch (error) {
    await Promise.allSettled([sessionToken.remove(), deviceStorage.remove('profile')]);
    throw error;
  }
}

/** Turns the server's yes into a session. When it throws, nothing of the session is left behind. */
export function* openSession(reply: LoginResponse): SagaIterator {
  const claims = jwtDecode<AccountClaims>(reply.id_token);
  const isPatient = claims.auth === 'ROLE_PATIENT';
  if (!isPatient && claims.auth !== 'ROLE_DOCTOR') throw new Error('no role found');

  const profileUrl = isPatient ? Endpoints.FETCH_PATIENT_PROFILE_URL : Endpoints.FETCH_DOCTOR_PROFILE_URL;
  const profile: unknown = yield call(getRequestData, profileUrl, reply.id_token);
  yield call(keepOnDevice, reply.id_token, claims, profile);
  void saveDeviceTokenToDB(reply);

  yield put(loginSuccess());
  yield put(setUserRole(claims.auth));
  // The root navigator answers this by opening the role's dashboard.
  yield put(setIsLoggedInTrue());
  yield put(fetchOwnProfileAction(claims.auth));
}
