/*
 * Lists how the account requests are handled. Most go through the plain handler, while a change of
 * phone number also names both profiles as changed and has the user's own profile read again
 * afterwards.
 */
import type { SagaIterator } from 'redux-saga';
import { put, select } from 'redux-saga/effects';
import { doctorProfile } from '@/features/profiles/state/doctorProfile';
import { handleInTurn } from '@/features/profiles/state/inTurn';
import { profileOfRole } from '@/features/profiles/state/ownProfile';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { handle, type Handlers } from '@/foundation/request';
import type { RootState } from '@/store/rootReducer';
import { changePassword } from '../state/changePassword';
import { changePhoneNumber } from '../state/changePhoneNumber';
import { forgetPassword } from '../state/forgetPassword';
import { preRegisterValidate } from '../state/preRegisterValidate';
import { resetPassFinal } from '../state/resetPassFinal';

/**
 * The role is taken from the store when this runs, not when the list is built, so it picks the
 * profile of whoever is signed in by then.
 */
function* readProfileAgain(): SagaIterator {
  const { LoginReducer }: RootState = yield select();
  yield put(profileOfRole(LoginReducer.userRole).request());
}

export const accountChanges: Handlers = [
  handle(preRegisterValidate),
  handle(changePassword),
  handleInTurn(changePhoneNumber, { changes: [patientProfile, doctorProfile], then: readProfileAgain }),
  handle(forgetPassword),
  handle(resetPassFinal),
];
