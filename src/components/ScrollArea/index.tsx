import { useRef, useState, type Ref } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { SIZES } from '@/foundation/theme';

interface ScrollAreaProps extends Omit<
  ScrollViewProps,
  'style' | 'onLayout' | 'onContentSizeChange' | 'onScroll'
> {
  ref?: Ref<ScrollView>;
}

/** So little beyond the edge is padding, and nothing to scroll for. */
const SLACK = SIZES.BASE / 2;

/** Scrolls up and down. A shadow on its lower edge says that there is more, where a page could look complete. */
export function ScrollArea(props: ScrollAreaProps) {
  const measures = useRef({ height: 0, contentHeight: 0, offset: 0 });
  const [overflows, setOverflows] = useState(false);
  const [goesOn, setGoesOn] = useState(false);

  function measure(changed: Partial<typeof measures.current>) {
    const { height, contentHeight, offset } = Object.assign(measures.current, changed);
    setOverflows(contentHeight > height);
    setGoesOn(height > 0 && contentHeight - offset - height > SLACK);
  }

  return (
    <View style={styles.area}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // The arrow keys scroll only what holds the focus.
        tabIndex={overflows ? 0 : undefined}
        scrollEventThrottle={100}
        onLayout={({ nativeEvent }) => measure({ height: nativeEvent.layout.height })}
        onContentSizeChange={(_width, contentHeight) => measure({ contentHeight })}
        onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y })}
        {...props}
      />
      {goesOn && <View testID="moreBelow" style={styles.shadow} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1 },
  shadow: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    height: SIZES.BASE * 2,
    pointerEvents: 'none',
    boxShadow: 'inset 0 -18px 14px -14px rgba(29, 53, 87, 0.4)',
  },
});
