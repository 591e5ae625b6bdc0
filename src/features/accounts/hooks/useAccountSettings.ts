import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { Action } from 'redux';
import { showToast } from '@/components/Toast';
import type { Profile } from '@/features/profiles/types';
import { failureText, isNoAnswer } from '@/foundation/api';
import { t, Translator } from '@/foundation/i18n';
import type { LangKey, ProfileUser } from '@/records';
import { useOutcome } from '@/store/useOutcome';

type Values = ProfileUser['settings'] & { langKey: LangKey };

/** One role's profile and its update, as the store holds them, with their creators. */
interface RoleProfile<Own extends Profile> {
  profile: Own | null;
  loading: boolean;
  fetchAction: () => Action;
  update: { isLoading: boolean; success: boolean; error: boolean; failure: unknown };
  updateAction: (profile: Own, fromSocial: boolean, language: LangKey) => Action;
  toggleAction: () => Action;
}

export type AccountSettingsForm = ReturnType<typeof useAccountSettings>;

/** Changes stay in the form until the server has saved them: the held profile never shows them sooner. */
export function useAccountSettings<Own extends Profile>(role: RoleProfile<Own>) {
  const { profile, loading, update } = role;
  const dispatch = useDispatch();
  const [changes, setChanges] = useState<Partial<Values>>({});
  const [sent, setSent] = useState(false);
  const reload = () => void dispatch(role.fetchAction());

  // Before the first paint, which would show the failure.
  const loadIfMissing = useEffectEvent(() => {
    if (!profile && !loading) reload();
  });
  useLayoutEffect(() => loadIfMissing(), []);

  useOutcome({
    success: update.success,
    error: update.error,
    toggle: role.toggleAction,
    mine: sent,
    onSuccess() {
      setChanges({});
      showToast('success', t('settingsScreen:profileUpdatesSuccess'));
    },
    onError() {
      showToast('error', failureText(update.failure, 'settingsScreen:profileUpdatesFailed'));
      // It may have been saved all the same.
      if (isNoAnswer(update.failure)) reload();
    },
  });

  // The language in force, not the profile's: it may have been chosen on this device before signing in.
  const values: Values | null = profile && {
    smsNotifications: !!profile.user.settings?.smsNotifications,
    emailNotifications: !!profile.user.settings?.emailNotifications,
    langKey: Translator.locale,
    ...changes,
  };

  function handleUpdateAccount() {
    if (!profile || !values) return;
    const { langKey, ...notifications } = values;
    const settings = { ...profile.user.settings, ...notifications };
    setSent(true);
    dispatch(role.updateAction({ ...profile, user: { ...profile.user, settings } }, false, langKey));
  }

  const change = (changed: Partial<Values>) => setChanges({ ...changes, ...changed });

  return {
    smsNotifications: values?.smsNotifications,
    setSmsNotifications: (smsNotifications: boolean) => change({ smsNotifications }),
    emailNotifications: values?.emailNotifications,
    setEmailNotifications: (emailNotifications: boolean) => change({ emailNotifications }),
    /** Absent until the profile is there. */
    lang: values?.langKey,
    setLang: (langKey: LangKey) => change({ langKey }),
    handleUpdateAccount,
    isLoadingUpdateProfile: update.isLoading,
    loadFailed: !profile && !loading,
    reload,
  };
}
