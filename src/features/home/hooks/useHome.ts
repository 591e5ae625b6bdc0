import { useEffect, useReducer } from 'react';
import { useDispatch } from 'react-redux';
import { useReturns } from '@/components/useReturns';
import { chatIdentityOf, chatSignIn } from '@/features/chat/state/chatSignIn';
import type { Navigation } from '@/foundation/routes';
import { logEvent } from '@/platform/analytics';
import type { AppointmentId, Profile, Role } from '@/records';
import { useLocationAndRate } from '@/store/useLocationAndRate';
import { useLocationErrorToast } from '@/store/useLocationErrorToast';
import { useHomeReads } from './useHomeReads';
import { useLanguageSync } from './useLanguageSync';
import { useLastKnownProfile } from './useLastKnownProfile';

/**
 * What the home of either role shows. Since the home is mounted from sign-in to sign-out, it also signs in to the
 * chat and keeps the account's language up to date.
 */
export function useHome<Own extends Profile>(role: Role, navigation: Pick<Navigation, 'navigate'>) {
  const dispatch = useDispatch();
  const [pulls, countPull] = useReducer((count) => count + 1, 0);
  // At a return to the app, the root screen reads the notifications again. So here they are read only when the user
  // pulls the page down.
  const refreshes = pulls + useReturns();
  const { profile, appointments, banners, unread } = useHomeReads(role, refreshes);
  const lastKnown = useLastKnownProfile(profile.data);

  const reloadRate = useLocationAndRate();
  useLocationErrorToast();
  useLanguageSync(role, profile, refreshes);
  useEffect(() => {
    if (profile.data) dispatch(chatSignIn.request(chatIdentityOf(profile.data)));
  }, [dispatch, profile.data]);

  function refresh() {
    countPull();
    unread.reload();
    reloadRate();
  }

  function join(appointmentId: AppointmentId) {
    const who = role === 'ROLE_PATIENT' ? 'Patient' : 'Doctor';
    logEvent('encounter', { type: 'Encounter Joined', route: 'Home Screen', role: who });
    navigation.navigate('Encounter', { appointmentId });
  }

  return {
    profile: lastKnown as Own | null,
    appointments: appointments.data ?? [],
    banners: banners.list,
    /** Something that the carousel could show has yet to come. */
    isAwaited:
      (!appointments.data && !appointments.failed) || (!profile.data && !profile.failed) || banners.isAwaited,
    /** The appointments could not be read, so the page must not say that there are none. */
    appointmentsFailed: appointments.failed,
    failed: appointments.failed || profile.failed,
    notifyCount: unread.count,
    refresh,
    join,
  };
}

export type Home<Own extends Profile = Profile> = ReturnType<typeof useHome<Own>>;
