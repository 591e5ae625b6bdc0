import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useIsPageInView } from './useIsPageInView';
import { useReducedMotion } from './useReducedMotion';

/** Runs evenly from 0 to 1, again and again. It rests on a covered page, and for users who asked for less motion. */
export function useLoop(duration: number): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0));
  const isReduced = useReducedMotion();
  // Otherwise a covered page would be drawn anew at every frame.
  const still = !useIsPageInView() || isReduced;

  useEffect(() => {
    if (still) return progress.setValue(0);
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress, duration, still]);

  return progress;
}
