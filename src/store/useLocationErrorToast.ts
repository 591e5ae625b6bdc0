/*
 * Watches the location slice and shows a toast when locating has failed.
 */
import { useEffect } from 'react';
import { showToast } from '@/foundation/toast/toastState';
import { isRTL, t } from '@/foundation/i18n';
import { useAppSelector } from './useAppSelector';

/** Tells the user, each time locating fails, which country we take instead. */
export function useLocationErrorToast() {
  // False while a new try is loading, so a second failure turns it true again and the effect runs
  // once more.
  const failed = useAppSelector(
    ({ LocalizationReducer: held }) => !held.isLocationLoading && !!held.locationError,
  );
  const country = useAppSelector(
    ({ LocalizationReducer: held }) => (isRTL && held.locationAr) || held.location,
  );

  useEffect(() => {
    if (failed) showToast('error', `${t('landingScreen:locationErrorMessage')} ${country}`);
  }, [failed, country]);
}
