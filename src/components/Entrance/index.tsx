import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, type ViewProps } from 'react-native';
import { useReducedMotion } from '../useReducedMotion';

interface EntranceProps extends ViewProps {
  /** How far below its place the view starts. A negative number starts it above. */
  from: number;
  fade?: boolean;
}

/** A view that glides into its place when it is mounted. */
export function Entrance({ from, fade, style, ...rest }: EntranceProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const distance = useReducedMotion() ? 0 : from;

  useEffect(() => {
    const glide = Animated.timing(progress, {
      toValue: 1,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    glide.start();
    return () => glide.stop();
  }, [progress]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  return (
    <Animated.View
      {...rest}
      style={[style, fade && { opacity: progress }, { transform: [{ translateY }] }]}
    />
  );
}
