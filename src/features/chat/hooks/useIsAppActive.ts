import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

const isActive = () => AppState.currentState !== 'background' && AppState.currentState !== 'inactive';

export const useIsAppActive = () => useSyncExternalStore(subscribe, isActive);
