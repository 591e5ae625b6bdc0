import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { agePromoCode } from '../state/agePromoCode';

const check = (appState: AppStateStatus) => void agePromoCode(appState).catch(console.warn);

export function usePromoCodeExpiry() {
  useEffect(() => {
    // We do not ask the phone: at its launch it may still call the app "background", which would start the hour anew.
    check('active');
    const listening = AppState.addEventListener('change', check);
    return () => listening.remove();
  }, []);
}
