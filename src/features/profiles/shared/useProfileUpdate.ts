import { failureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import type { LangKey, Profile } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite, type WriteListeners } from '@/store/useWrite';
import { doctorPersonalProfileUpdate } from '../state/doctorPersonalProfileUpdate';
import { patientProfileUpdate } from '../state/patientProfileUpdate';
import { profileUpdateAction } from '../state/profileUpdateAction';

/** Saves the whole profile of whoever is signed in. */
export function useProfileUpdate(listeners: WriteListeners<[Profile, LangKey?], Profile>) {
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  // Also a save that an earlier visit left on its way: the next one would write the old values back.
  const isSaving = useAppSelector(
    (state) =>
      state.UpdatePatientProfileReducer.isLoading ||
      state.UpdateDoctorPersonalProfileReducer.isLoadingUpdateProfile,
  );
  const { types, toggle } = isPatient ? patientProfileUpdate : doctorPersonalProfileUpdate;
  const request = (profile: Profile, language?: LangKey) =>
    profileUpdateAction(types.request)(profile, false, language);

  const { send } = useWrite<[Profile, LangKey?], Profile>(
    { request, toggle },
    {
      successText: () => t('settingsScreen:profileUpdatesSuccess'),
      errorText: (failure) => failureText(failure, 'settingsScreen:profileUpdatesFailed'),
      ...listeners,
    },
  );
  return { send, busy: isSaving };
}
