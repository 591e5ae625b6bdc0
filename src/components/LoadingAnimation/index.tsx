/*
 * Plays the looping logo from `logoLoaderAnimation`, with its parts stacked on top of each other.
 * One progress value drives the opacity and height of every part, which keeps them in step. The
 * box reports its width on layout, and the size of the drawing and the length of each rise follow
 * from that.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { VectorMarkup } from '@/platform/vector';
import { Block } from '../Block';
import { useLoop } from '../useLoop';
import { logoLoaderAnimation } from './logoLoaderAnimation';

const { duration, grid, parts } = logoLoaderAnimation;
/** The logo's share of the width of its box. */
const MARK = 0.6;

/** Shown in place of a whole screen while its data is loading. */
export function LoadingAnimation() {
  const progress = useLoop(duration);
  // Zero until the first layout, so nothing can be seen before then. A box 200 wide gives 120, and
  // a rise of 8 on the grid of 64 then lifts a part by 8 * 120 / 64 = 15.
  const [size, setSize] = useState(0);

  return (
    <Block flex middle backgroundColor={COLORS.BODY}>
      <View
        accessible
        role="progressbar"
        aria-label={t('Generic:loading')}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout.width * MARK)}
        style={styles.box}
      >
        {parts.map(({ shape, at, opacity, rise }) => (
          <Animated.View
            key={shape}
            style={{
              position: 'absolute',
              opacity: progress.interpolate({ inputRange: at, outputRange: opacity }),
              transform: [
                {
                  translateY: progress.interpolate({
                    inputRange: at,
                    outputRange: rise.map((by) => (-by * size) / grid),
                  }),
                },
              ],
            }}
          >
            <VectorMarkup
              markup={`<svg viewBox="0 0 ${grid} ${grid}">${shape}</svg>`}
              width={size}
              height={size}
            />
          </Animated.View>
        ))}
      </View>
    </Block>
  );
}

/**
 * The parts are absolute and give the box no size, so width and ratio set it. Its centring places
 * them.
 */
const styles = StyleSheet.create({
  box: { width: '40%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
});
