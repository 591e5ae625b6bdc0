import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useReducedMotion } from '@/components/useReducedMotion';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { VectorMarkup } from '@/platform/vector';
import { splashLogoAnimation } from './splashLogoAnimation';

const { arrival, canvas, durationMs, layers } = splashLogoAnimation;
const FRAME = `viewBox="0 0 ${canvas.width} ${canvas.height}" fill="none" stroke-linecap="round" stroke-linejoin="round"`;

export function AnimatedLogo() {
  const still = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));
  const width = Math.min(0.7 * useWindowDimensions().width, 480);
  const height = (width * canvas.height) / canvas.width;

  useEffect(() => {
    if (still) return progress.setValue(1);
    const playing = Animated.timing(progress, {
      toValue: 1,
      duration: durationMs,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    playing.start();
    return () => playing.stop();
  }, [progress, still]);

  return (
    <View accessible role="img" aria-label={t('profileScreen:vireta')} style={{ width, height }}>
      {layers.map(({ at, drop, shape }) => {
        const arrived = (from: number, to: number) =>
          progress.interpolate({
            inputRange: [at, at + arrival],
            outputRange: [from, to],
            extrapolate: 'clamp',
          });
        return (
          <Animated.View
            key={at}
            style={[
              StyleSheet.absoluteFill,
              { opacity: arrived(0, 1), transform: [{ translateY: arrived(-drop, 0) }] },
            ]}
          >
            <VectorMarkup
              markup={`<svg ${FRAME}>${shape}</svg>`}
              width={width}
              height={height}
              color={COLORS.SECONDARY}
            />
          </Animated.View>
        );
      })}
    </View>
  );
}
