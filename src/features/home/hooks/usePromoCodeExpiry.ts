import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { agePromoCode } from '../state/agePromoCode';

const check = (appState: AppStateStatus) => void agePromoCode(appState).catch(console.warn);

export function usePromoCodeExpiry() {
  useEffect(() => {
    // A phone can still say "background" while it launches the app, which must not renew the hour.
    check('active');
    const listening = AppState.addEventListener('change', check);
    return () => listening.remove();
  }, []);
}
