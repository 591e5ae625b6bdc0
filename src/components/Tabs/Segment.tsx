/*
 * Draws one segment of the tab row and works out its frame and label colour from its number and
 * the active one. It holds no state: the parent passes `activeTab` and reacts to `onPress`. There
 * are two looks, an outlined one where the active segment has a coloured frame, and a filled one
 * where it has a coloured ground.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { COLORS, SIZES, Theme } from '@/foundation/theme';

interface SegmentProps {
  label?: string;
  /** The number of this tab, from 1. */
  tab: number;
  activeTab: number;
  outline?: boolean;
  secondary?: boolean;
  isTabThree: boolean;
  onPress: () => void;
}

const sides = (start: boolean, end: boolean): ViewStyle => ({
  borderStartWidth: Number(start),
  borderEndWidth: Number(end),
});

// Where two segments meet, only one of them draws the line.
function frameOf({ tab, activeTab, outline, secondary, isTabThree }: SegmentProps): ViewStyle {
  const active = tab === activeTab;
  if (outline) {
    // The active segment is always closed, so its coloured frame is complete, and its neighbours
    // leave out the line they share with it. With tab 2 active, tabs 1 and 3 draw only their outer
    // sides; with tab 1 active, tabs 1 and 3 are closed and tab 2 leaves its sides to them.
    const closed = (tab === 2) === (activeTab === 2);
    return {
      borderColor: active ? COLORS.PRIMARY : COLORS.TABS_BORDER,
      ...sides(closed || tab === 1, closed || tab === 3 || (tab === 2 && !isTabThree)),
    };
  }
  if (active) return { borderWidth: 0, backgroundColor: secondary ? COLORS.SECONDARY : COLORS.PRIMARY };
  // Tab 2 draws its end line only when no third segment follows to close the row.
  return tab === 2 ? sides(false, !isTabThree) : {};
}

function labelColorOf({ tab, activeTab, outline, secondary }: SegmentProps) {
  if (tab === activeTab) return outline ? COLORS.SECONDARY : COLORS.WHITE;
  // The muted colour can be read only on a dark row, which `outline` and `secondary` do not have.
  return outline || secondary ? COLORS.TEXT_PRIMARY : COLORS.MUTED;
}

export function Segment(props: SegmentProps) {
  const { label, tab, activeTab, outline, onPress } = props;
  const active = tab === activeTab;
  return (
    <Touchable
      role="tab"
      aria-selected={active}
      onPress={onPress}
      style={[styles.segment, tab === 1 && styles.first, tab === 3 && styles.third, frameOf(props)]}
    >
      <Text
        h3
        center
        bold={active && outline}
        numberOfLines={1}
        adjustsFontSizeToFit
        color={labelColorOf(props)}
        style={[styles.label, !outline && styles.heavier]}
      >
        {label}
      </Text>
    </Touchable>
  );
}

const RADIUS = SIZES.INPUT_BORDER_RADIUS;

const styles = StyleSheet.create({
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SIZES.BASE / 4,
    borderWidth: 1,
    borderColor: COLORS.TABS_BORDER,
  },
  first: { borderTopStartRadius: RADIUS, borderBottomStartRadius: RADIUS },
  third: { borderTopEndRadius: RADIUS, borderBottomEndRadius: RADIUS },
  label: { fontWeight: '500' },
  heavier: { fontFamily: Theme.FONT_FAMILY_STRONG },
});
