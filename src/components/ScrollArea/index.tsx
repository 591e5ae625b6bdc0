import { useCallback, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { BringIntoViewContext, type BringIntoView } from './BringIntoView';
import { LeadToFieldContext } from './LeadToFieldContext';
import { useLeadToField, type Scroller } from './useLeadToField';

type ScrollAreaProps = Omit<ScrollViewProps, 'style' | 'onLayout' | 'onContentSizeChange' | 'onScroll'>;

/** If only this much lies below the edge, it is padding, and there is nothing to scroll for. */
const SLACK = SIZES.BASE / 2;

/** A scroll view. A shadow on its lower edge says that there is more, where a page could look complete. */
export function ScrollArea({ children, contentContainerStyle, ...props }: ScrollAreaProps) {
  const area = useRef<View>(null);
  const scroller = useRef<Scroller>(null);
  const { leadToField, marginTop } = useLeadToField(area, scroller);
  const measures = useRef({ height: 0, contentHeight: 0, offset: 0 });
  const [overflows, setOverflows] = useState(false);
  const [goesOn, setGoesOn] = useState(false);

  function measure(changed: Partial<typeof measures.current>) {
    const { height, contentHeight, offset } = Object.assign(measures.current, changed);
    setOverflows(contentHeight > height);
    setGoesOn(height > 0 && contentHeight - offset - height > SLACK);
  }

  const bringIntoView = useCallback<BringIntoView>(
    (box) =>
      new Promise((resolve) =>
        area.current?.measureInWindow((_x, top, _width, height) => {
          const { offset, contentHeight } = measures.current;
          const beyondEdge = Math.max(box.y + box.height + SLACK - top - height, 0);
          // If the box is too tall to show whole, its top counts.
          const wanted = Math.max(offset + Math.min(beyondEdge, box.y - top), 0);
          if (wanted !== offset) scroller.current?.scrollTo({ y: wanted, animated: false });
          // The scroll view goes no further than its content.
          const reached = Math.min(wanted, Math.max(contentHeight - height, 0));
          measures.current.offset = reached;
          resolve({ ...box, y: box.y + offset - reached });
        }),
      ),
    [],
  );

  return (
    <View ref={area} collapsable={false} style={styles.area}>
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // In a browser the arrow keys scroll an area only if it can take the focus.
        tabIndex={overflows ? 0 : undefined}
        scrollEventThrottle={100}
        onLayout={({ nativeEvent }) => measure({ height: nativeEvent.layout.height })}
        onContentSizeChange={(_width, contentHeight) => measure({ contentHeight })}
        onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y })}
        contentContainerStyle={[contentContainerStyle, !!marginTop && { marginTop }]}
        {...props}
      >
        <BringIntoViewContext value={bringIntoView}>
          <LeadToFieldContext value={leadToField}>{children}</LeadToFieldContext>
        </BringIntoViewContext>
      </ScrollView>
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
