import { useEffect } from 'react';
import { showToast } from '@/components/Toast';
import { t } from '@/foundation/i18n';
import { useAppSelector } from '@/store/useAppSelector';

/** Tells the user, each time locating fails, which country stands in. */
export function useLocationErrorToast() {
  const { isLocationLoading, locationError, location } = useAppSelector((state) => state.LocalizationReducer);
  const failed = !isLocationLoading && !!locationError;

  useEffect(() => {
    if (failed) showToast('error', `${t('landingScreen:locationErrorMessage')} ${location}`);
  }, [failed, location]);
}
