import { Children, useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { isRTL } from '@/foundation/i18n';
import { Layout } from '@/foundation/theme';
import { focus } from '@/platform/focus';
import { useReducedMotion } from '../useReducedMotion';
import { useSwipe } from '../useSwipe';

interface CarouselProps {
  /** One child for each page. */
  children: ReactNode;
  index: number;
  /** Called by a swipe, with the index of the page before or after. */
  onIndexChange: (index: number) => void;
  /** True if the next page lies to the left. That is so in Arabic, unless you say otherwise. */
  rightToLeft?: boolean;
}

const SWIPE_DISTANCE = 50;

/** Full-size pages side by side. This is not a scroll view, as those differ between platforms in Arabic. */
export function Carousel({ children, index, onIndexChange, rightToLeft = isRTL }: CarouselProps) {
  const pages = Children.toArray(children);
  const [width, setWidth] = useState(Layout.window.width);
  const [position] = useState(() => new Animated.Value(index));
  const [dragging, setDragging] = useState(false);
  const reducedMotion = useReducedMotion();
  const step = rightToLeft ? -width : width;

  useEffect(() => {
    if (dragging) return;
    const glide = Animated.timing(position, {
      toValue: index,
      duration: reducedMotion ? 0 : 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    glide.start();
    return () => glide.stop();
  }, [dragging, index, position, reducedMotion]);

  const swipe = useSwipe({
    onStart: () => setDragging(true),
    onMove: (distance) => position.setValue(clampToPages(index - distance / step, pages.length)),
    onEnd(distance) {
      setDragging(false);
      if (Math.abs(distance) < SWIPE_DISTANCE) return;
      onIndexChange(clampToPages(index - Math.sign(distance / step), pages.length));
    },
  });

  return (
    <View {...swipe} style={styles.window} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {pages.map((page, at) => {
        const translateX = position.interpolate({ inputRange: [at - 1, at], outputRange: [step, 0] });
        const scale = position.interpolate({
          inputRange: [at - 1, at, at + 1],
          outputRange: [0.9, 1, 0.9],
          extrapolate: 'clamp',
        });
        return (
          <Animated.View
            key={at}
            aria-hidden={at !== index}
            {...focus.outOfReach(at !== index)}
            style={[
              StyleSheet.absoluteFill,
              { transform: [{ translateX }, { scale }] },
              dragging && styles.dragged,
            ]}
          >
            {page}
          </Animated.View>
        );
      })}
    </View>
  );
}

const clampToPages = (position: number, count: number) => Math.min(Math.max(position, 0), count - 1);

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden', userSelect: 'none' },
  // Otherwise a browser would end the drag with a click on whatever lies under the pointer.
  dragged: { pointerEvents: 'none' },
});
