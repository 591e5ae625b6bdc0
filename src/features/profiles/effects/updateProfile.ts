import type { Action } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put, takeLatest } from 'redux-saga/effects';
import { changeLanguageAction } from '@/features/accounts/state/languageActions';
import { isLangKey, Translator } from '@/foundation/i18n';
import type { Operation } from '@/foundation/request';
import {
  doctorPersonalProfileUpdateSuccessAction,
  fetchDoctorProfileSuccessAction,
  fetchPatientProfileSuccessAction,
  patientProfileUpdateErrorAction,
  patientProfileUpdateSuccessAction,
  patientSocialProfileUpdateErrorAction,
  patientSocialProfileUpdateSuccessAction,
  setIsLoggedInTrue,
  setUserRole,
} from '@/store/actions';
import { doctorPersonalProfileUpdate } from '../state/doctorPersonalProfileUpdate';
import { patientProfileUpdate } from '../state/patientProfileUpdate';
import type { Profile, ProfileUpdateAction } from '../types';

/** What one role puts when its update has ended. */
interface Outcomes<Own> {
  saved: (answer: Own, fromSocial: boolean) => Action[];
  failed: (error: unknown, fromSocial: boolean) => Action;
}

/** Only the newest update counts: the late answer of an older one would undo it. */
function* handleUpdate<Own extends Profile>(
  update: Operation<Own, Own>,
  { saved, failed }: Outcomes<Own>,
): SagaIterator {
  yield takeLatest(update.types.request, function* (action: ProfileUpdateAction<Own>): SagaIterator {
    // The held record may name another device's language, which must not come back with the answer.
    const { payload, fromSocial, language = Translator.locale } = action;
    let answer: Own;
    try {
      answer = yield call(() => update.run({ ...payload, user: { ...payload.user, langKey: language } }));
    } catch (error) {
      yield put(failed(error, fromSocial));
      return;
    }
    const { langKey } = answer.user;
    if (!fromSocial && isLangKey(langKey)) yield put(changeLanguageAction(langKey, true, null));
    for (const outcome of saved(answer, fromSocial)) yield put(outcome);
  });
}

export const watchPatientProfileUpdate = () =>
  handleUpdate(patientProfileUpdate, {
    saved: (answer, fromSocial) =>
      fromSocial
        ? [patientSocialProfileUpdateSuccessAction(), setUserRole('ROLE_PATIENT'), setIsLoggedInTrue()]
        : [patientProfileUpdateSuccessAction(answer), fetchPatientProfileSuccessAction(answer)],
    failed: (error, fromSocial) =>
      fromSocial ? patientSocialProfileUpdateErrorAction(error) : patientProfileUpdateErrorAction(error),
  });

export const watchDoctorPersonalProfileUpdate = () =>
  handleUpdate(doctorPersonalProfileUpdate, {
    saved: (answer, fromSocial) => [
      doctorPersonalProfileUpdateSuccessAction(answer),
      fetchDoctorProfileSuccessAction(answer),
      ...(fromSocial ? [setUserRole('ROLE_DOCTOR'), setIsLoggedInTrue()] : []),
    ],
    failed: doctorPersonalProfileUpdate.failure,
  });
