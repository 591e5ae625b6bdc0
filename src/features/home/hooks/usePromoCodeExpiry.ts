import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { agePromoCode } from '../state/agePromoCode';

const check = (appState: AppStateStatus) => void agePromoCode(appState).catch(console.warn);

export function usePromoCodeExpiry() {
  useEffect(() => {
    // `AppState.currentState` can still be "background" at the launch. If we passed that on, the hour after
    // which a promotion code expires would start anew.
    check('active');
    const listening = AppState.addEventListener('change', check);
    return () => listening.remove();
  }, []);
}
