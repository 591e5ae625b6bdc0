import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put, takeLatest } from 'redux-saga/effects';
import { changeLanguageAction } from '@/features/accounts/state/languageActions';
import { isInDoubt } from '@/foundation/api';
import { isLangKey, Translator } from '@/foundation/i18n';
import { perform, type Operation, type Outcome } from '@/foundation/request';
import type { Profile, Role } from '@/records';
import {
  patientSocialProfileUpdateErrorAction,
  patientSocialProfileUpdateSuccessAction,
  setIsLoggedInTrue,
  setUserRole,
} from '@/store/actions';
import { doctorPersonalProfileUpdate } from '../state/doctorPersonalProfileUpdate';
import { doctorProfile } from '../state/doctorProfile';
import { patientProfile } from '../state/patientProfile';
import { patientProfileUpdate } from '../state/patientProfileUpdate';
import type { ProfileUpdateAction } from '../state/profileUpdateAction';

const patientSignUpOutcomes = {
  success: () => patientSocialProfileUpdateSuccessAction(),
  failure: patientSocialProfileUpdateErrorAction,
};

/** Only the newest update counts: the late answer of an older one would undo it. */
function* handleUpdate<Own extends Profile>(
  role: Role,
  update: Operation<Own, Own>,
  held: { success: (profile: Own) => UnknownAction; outdated: () => UnknownAction },
): SagaIterator {
  yield takeLatest(update.types.request, function* (action: ProfileUpdateAction<Own>): SagaIterator {
    // The held record may name another device's language, which must not come back with the answer.
    const { fromSocial, language = Translator.locale } = action;
    const isPatientSignUp = fromSocial && role === 'ROLE_PATIENT';

    function* run(profile: Own): SagaIterator<Own> {
      const saved: Own = yield call(() =>
        update.run({ ...profile, user: { ...profile.user, langKey: language } }, action),
      );
      const { langKey } = saved.user;
      if (!fromSocial && isLangKey(langKey)) yield put(changeLanguageAction(langKey, true, null));
      return saved;
    }

    const outcome: Outcome<Own> | undefined = yield call(() =>
      perform<Own, Own>({ ...update, run, ...(isPatientSignUp && patientSignUpOutcomes) }, action),
    );
    if (!outcome?.ok) {
      if (isInDoubt(outcome?.failure)) yield put(held.outdated());
      return;
    }
    if (!isPatientSignUp) yield put(held.success(outcome.data));
    if (fromSocial) {
      yield put(setUserRole(role));
      yield put(setIsLoggedInTrue());
    }
  });
}

export const watchPatientProfileUpdate = () =>
  handleUpdate('ROLE_PATIENT', patientProfileUpdate, patientProfile);
export const watchDoctorPersonalProfileUpdate = () =>
  handleUpdate('ROLE_DOCTOR', doctorPersonalProfileUpdate, doctorProfile);
