import { useEffect } from 'react';
import { showToast } from '@/foundation/toast/toastState';
import { isRTL, t } from '@/foundation/i18n';
import { useAppSelector } from './useAppSelector';

/** Tells the user, each time locating fails, which country stands in. */
export function useLocationErrorToast() {
  const { isLocationLoading, locationError, location, locationAr } = useAppSelector(
    (state) => state.LocalizationReducer,
  );
  const failed = !isLocationLoading && !!locationError;
  const country = (isRTL && locationAr) || location;

  useEffect(() => {
    if (failed) showToast('error', `${t('landingScreen:locationErrorMessage')} ${country}`);
  }, [failed, country]);
}
