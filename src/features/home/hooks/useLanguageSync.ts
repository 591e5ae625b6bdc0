import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { doctorPersonalProfileUpdateAction } from '@/features/profiles/state/doctorPersonalProfileUpdate';
import { patientProfileUpdateAction } from '@/features/profiles/state/patientProfileUpdate';
import { Translator } from '@/foundation/i18n';
import type { Profile, Role } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import type { Reading } from '@/store/useRead';

/**
 * Gives the account this phone's language, in which the server then writes its notifications. It tries once
 * for each value of `againAt`: a failed update has the profile read again, which would bring the next update,
 * without end.
 */
export function useLanguageSync(role: Role, { data, loading, outdated }: Reading<Profile>, againAt: number) {
  const dispatch = useDispatch();
  // A write under way may be the user's own choice of the other language.
  const isWriting = useAppSelector((state) => state.ProfileWritesReducer.queue.length > 0);
  const differs = !!data && !loading && !outdated && !isWriting && data.user?.langKey !== Translator.locale;
  const triedAt = useRef<number>(undefined);

  useEffect(() => {
    if (!differs || triedAt.current === againAt) return;
    triedAt.current = againAt;
    // An update without changes will do, since every update carries the language in force.
    dispatch((role === 'ROLE_PATIENT' ? patientProfileUpdateAction : doctorPersonalProfileUpdateAction)({}));
  }, [dispatch, differs, role, againAt]);
}
