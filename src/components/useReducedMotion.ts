import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

// The system takes a moment to answer, so we ask it once when the app starts, before anything moves.
let reduced = false;
const listeners = new Set<() => void>();

function update(value: boolean) {
  reduced = value;
  listeners.forEach((listener) => listener());
}

void AccessibilityInfo.isReduceMotionEnabled().then(update);
AccessibilityInfo.addEventListener('reduceMotionChanged', update);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether the user has asked the system for less motion. If so, let things fade in, but not move. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => reduced);
