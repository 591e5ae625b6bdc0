import { useState } from 'react';
import { useOwnProfile } from '@/features/profiles/shared/useOwnProfile';
import { useProfileUpdate } from '@/features/profiles/shared/useProfileUpdate';
import { Translator } from '@/foundation/i18n';
import type { LangKey, ProfileUser } from '@/records';
import { useAskBeforeLoss } from '../shared/useAskBeforeLoss';
import { needsRestart } from '../state/needsRestart';

type Values = ProfileUser['settings'] & { langKey: LangKey };

export type AccountSettingsForm = ReturnType<typeof useAccountSettings>;

/** Holds the user's changes. They reach the profile in the store only once the server has saved them. */
export function useAccountSettings() {
  const { data, outdated, failed, reload } = useOwnProfile({ when: 'opened' });
  const [changes, setChanges] = useState<Partial<Values>>({});
  const [isShown, setIsShown] = useState(false);
  const askBeforeLoss = useAskBeforeLoss('restart');
  const update = useProfileUpdate({
    onSuccess(_, [{ user }, langKey]) {
      // The user may have switched something while the save ran: that is still to be saved.
      const saved: Partial<Values> = { ...user?.settings, langKey };
      const unsaved = Object.entries(changes).filter(
        ([name, value]) => saved[name as keyof Values] !== value,
      );
      setChanges(Object.fromEntries(unsaved));
    },
  });

  // If a save got no answer, nobody knows which values the server holds. So when the page is opened again, it
  // waits for them instead of showing the old ones. Once they are shown, they stay while they are read again.
  const profile = outdated && !isShown ? null : data;
  if (profile && !isShown) setIsShown(true);
  // We show the language in force, not the profile's: it may have been chosen on this device before signing in.
  const values: Values | null = profile && {
    smsNotifications: !!profile.user.settings?.smsNotifications,
    emailNotifications: !!profile.user.settings?.emailNotifications,
    langKey: Translator.locale,
    ...changes,
  };
  const change = (changed: Partial<Values>) => setChanges({ ...changes, ...changed });

  function handleUpdateAccount() {
    if (!profile || !values) return;
    // We send only the switches that were turned here: the others may have been turned on another phone.
    const { langKey = values.langKey, ...settings } = changes;
    const save = () => update.send({ user: { settings } }, langKey);
    if (needsRestart(langKey)) askBeforeLoss('settingsScreen:save', save);
    else save();
  }

  return {
    smsNotifications: values?.smsNotifications,
    setSmsNotifications: (smsNotifications: boolean) => change({ smsNotifications }),
    emailNotifications: values?.emailNotifications,
    setEmailNotifications: (emailNotifications: boolean) => change({ emailNotifications }),
    /** Absent until the profile is there. */
    lang: values?.langKey,
    setLang: (langKey: LangKey) => change({ langKey }),
    handleUpdateAccount,
    isLoadingUpdateProfile: update.busy,
    loadFailed: failed,
    reload,
  };
}
