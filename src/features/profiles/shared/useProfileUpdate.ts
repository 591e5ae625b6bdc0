/*
 * Sends profile changes through the update that fits the user's role, and tells whether such an
 * update is still under way. The role picks one operation, and the request, the toggle and the
 * busy check all come from it, so they cannot get mixed up.
 */
import { ownFailureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import type { LangKey, Profile } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite, type WriteListeners } from '@/store/useWrite';
import { useIsWriting } from '../hooks/useIsWriting';
import { doctorPersonalProfileUpdate } from '../state/doctorPersonalProfileUpdate';
import { patientProfileUpdate } from '../state/patientProfileUpdate';
import {
  profileUpdateAction,
  type ProfileChanges,
  type ProfileUpdateAction,
} from '../state/profileUpdateAction';

/**
 * The arguments of `send`, in order. To give `more` without a language, pass undefined in between,
 * as the personal form does.
 */
type Sent = [
  changes: ProfileChanges,
  language?: LangKey,
  more?: Pick<ProfileUpdateAction<Profile>, 'typedOver' | 'blanks'>,
];

/**
 * Saves changes to the profile of whoever is signed in. It is also `busy` while a save runs that was sent before
 * the page was left.
 */
export function useProfileUpdate(listeners: WriteListeners<Sent, Profile>) {
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  // Any role other than the patient's gets the doctor's update.
  const update = isPatient ? patientProfileUpdate : doctorPersonalProfileUpdate;
  const request = (...[changes, language, more]: Sent) =>
    profileUpdateAction(update.types.request)(changes, false, language, more);

  const { send } = useWrite<Sent, Profile>(
    { request, toggle: update.toggle },
    {
      // As a function, the text is not fixed at the moment the hook runs. The caller's `listeners`
      // are spread last, so they can replace both texts.
      successText: () => t('settingsScreen:profileUpdatesSuccess'),
      errorText: (failure) => ownFailureText(failure, 'settingsScreen:profileUpdatesFailed'),
      ...listeners,
    },
  );
  return { send, busy: useIsWriting(update) };
}
