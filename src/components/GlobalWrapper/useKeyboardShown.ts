/*
 * Tells a component whether the keyboard is open, and renders it again when that changes.
 */
import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

/**
 * Kept outside the hook, since a new function at each render would make React subscribe anew.
 */
function subscribe(onChange: () => void) {
  const listeners = [
    Keyboard.addListener('keyboardDidShow', onChange),
    Keyboard.addListener('keyboardDidHide', onChange),
  ];
  return () => listeners.forEach((listener) => listener.remove());
}

export const useKeyboardShown = () => useSyncExternalStore(subscribe, () => Keyboard.isVisible());
