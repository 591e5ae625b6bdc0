import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { applyLanguage } from '@/features/accounts/state/applyLanguage';
import { changeLanguageAction } from '@/features/accounts/state/languageActions';
import { setIsLoggedInTrue, setUserRole } from '@/features/accounts/state/sessionActions';
import { settled } from '@/foundation/api';
import { isLangKey, Translator } from '@/foundation/i18n';
import {
  changedMeanwhile,
  holdsAllOf,
  isConflict,
  perform,
  type Handlers,
  type Operation,
  type Outcome,
} from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { DoctorProfile, Profile, Role } from '@/records';
import { doctorPersonalProfileUpdate } from '../state/doctorPersonalProfileUpdate';
import { inTurn } from '../state/inTurn';
import { doctor, profileNow, patient, type OwnProfile } from '../state/ownProfile';
import {
  patientProfileUpdate,
  patientSocialProfileUpdateErrorAction,
  patientSocialProfileUpdateSuccessAction,
} from '../state/patientProfileUpdate';
import type { ProfileUpdateAction } from '../state/profileUpdateAction';
import { profileWritten } from '../state/profileWrites';

type Biography = Pick<Partial<DoctorProfile>, 'biography'>;

const patientSignUpOutcomes = {
  success: () => patientSocialProfileUpdateSuccessAction(),
  failure: patientSocialProfileUpdateErrorAction,
};

/** Refuses to replace a biography that was written on another phone meanwhile: the user has not read it yet. */
function requireUnchanged(newest: Biography, { biography }: Biography, over: Biography) {
  if (biography !== undefined && isConflict(biography, over.biography, newest.biography))
    throw changedMeanwhile(newest.biography ?? '');
}

/** Sends the whole record. When the update's turn has come, it reads the newest one and lays the changes over it. */
const handleUpdate = <Own extends Profile>(role: Role, update: Operation<Own, Own>, own: OwnProfile<Own>) =>
  inTurn(update.types.request, function* (action: ProfileUpdateAction<Own>): SagaIterator {
    // The record may name another device's language. We send this device's, or the answer would change it here.
    const { payload: changes, fromSocial, language = Translator.locale, typedOver, blanks = {} } = action;
    const isPatientSignUp = fromSocial && role === 'ROLE_PATIENT';

    function send(newest: Own) {
      const edited = { ...changes, user: { ...changes.user, langKey: language } };
      const turned = changes.user?.settings;
      const settings = turned && { settings: { ...newest.user.settings, ...turned } };
      const lacking = Object.entries(blanks).filter(([name]) => newest[name as keyof Own] == null);
      const whole = {
        ...newest,
        ...Object.fromEntries(lacking),
        ...edited,
        user: { ...newest.user, ...edited.user, ...settings },
      };
      return settled(update.run(whole, action) as Promise<Own>, async () => {
        const now = await own.readBack();
        return holdsAllOf(now, edited) ? now : undefined;
      });
    }

    /** Why this phone could not take the new language, though the server has saved it. */
    let languageRefusal: unknown;
    /** True after a change of language: the answer may still be in the old one, so the profile is read again. */
    let isReworded = false;

    function* run(): SagaIterator<Own> {
      const newest: Own = fromSocial ? changes : yield call(() => profileNow(own));
      if (typedOver) requireUnchanged(newest as Biography, changes as Biography, typedOver);
      const saved: Own = yield call(send, newest);
      yield put(profileWritten());
      const { langKey } = saved.user;
      if (!fromSocial && isLangKey(langKey)) {
        isReworded = langKey !== newest.user.langKey;
        // The phone changes its language before it holds the new profile. Otherwise `useLanguageSync` would give the
        // account the phone's old language again.
        try {
          yield call(applyLanguage, langKey);
          yield put(changeLanguageAction(langKey, true, null));
        } catch (failure) {
          languageRefusal = failure;
        }
      }
      return saved;
    }

    const outcome: Outcome<Own> | undefined = yield call(() =>
      perform<Own, Own>({ ...update, run, ...(isPatientSignUp && patientSignUpOutcomes) }, action),
    );
    if (!outcome?.ok) {
      yield put(own.read.outdated());
      return;
    }
    if (!isPatientSignUp) yield put(own.read.success(outcome.data));
    if (isReworded) yield put(own.read.outdated());
    // We show this toast only now, so that it replaces that of the success.
    if (languageRefusal) showToast('error', languageRefusal);
    if (fromSocial) {
      yield put(setUserRole(role));
      yield put(setIsLoggedInTrue());
    }
  });

export const profileUpdates: Handlers = [
  handleUpdate('ROLE_PATIENT', patientProfileUpdate, patient),
  handleUpdate('ROLE_DOCTOR', doctorPersonalProfileUpdate, doctor),
];
