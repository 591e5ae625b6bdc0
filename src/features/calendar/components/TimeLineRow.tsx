/*
 * Draws one calendar item as a row: the day on the left, if the row opens that day, and a coloured
 * bar with status and times on the right. Pressing the bar hands the whole item to `onOpen`. The
 * row holds no state, and its height is dictated by the list.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { convertToLocalJSDate } from '@/foundation/format/dates';
import {
  getOnlyDayInNumberFormat,
  getOnlyTimeForAvailability,
  getWeekDay,
} from '@/foundation/format/DateUtils';
import type { CalendarItem } from '@/foundation/routes';
import { COLORS, SIZES } from '@/foundation/theme';

/** The status colours that are dark enough for white text. */
const DARK: string[] = [COLORS.RED, COLORS.PRIMARY, COLORS.DARK_GREY, COLORS.CONDUCTED];

interface TimeLineRowProps {
  item: CalendarItem;
  /** Set for the first row of a day, which names the day. */
  opensDay: boolean;
  /**
   * Must equal the height that the list uses to compute offsets, or it would open and scroll to
   * the wrong place.
   */
  height: number;
  onOpen: (item: CalendarItem) => void;
}

/**
 * `memo` compares props by identity, so a row is skipped only while the parent passes the same
 * `item` and `onOpen`.
 */
export const TimeLineRow = memo(function TimeLineRow({ item, opensDay, height, onOpen }: TimeLineRowProps) {
  const [start, end] = [convertToLocalJSDate(item.startTime), convertToLocalJSDate(item.endTime)];
  // Empty texts are dropped before the join, so a single remaining time appears without a dash.
  const times = [start, end].map((time) => getOnlyTimeForAvailability(time)).filter(Boolean);
  // Compares the colour strings exactly; a background that is not in the list gets black text.
  const ink = DARK.includes(item.bg) ? COLORS.WHITE : COLORS.BLACK;
  return (
    <View role="listitem" style={[styles.row, { height }]}>
      <View style={styles.day}>
        {opensDay && (
          <>
            <Text h1 bold center ternary>
              {getOnlyDayInNumberFormat(start)}
            </Text>
            <Text h5 center>
              {getWeekDay(start)}
            </Text>
            <View style={styles.dot} />
          </>
        )}
      </View>
      <Touchable
        role="button"
        onPress={() => onOpen(item)}
        style={[styles.bar, { backgroundColor: item.bg }]}
      >
        <Text h4 bold center numberOfLines={1} adjustsFontSizeToFit color={ink}>
          {item.status}
        </Text>
        <Text h4 center numberOfLines={1} adjustsFontSizeToFit color={ink}>
          {times.join(' - ')}
        </Text>
      </Touchable>
    </View>
  );
});

/**
 * The dot sits on the middle of the day's border: it is 10 wide and reaches 6 past the inner edge,
 * so its centre is 1 past it, halfway through the border's 2.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SIZES.BASE },
  day: { width: 64, justifyContent: 'center', borderEndWidth: 2, borderColor: COLORS.TERNARY },
  dot: {
    position: 'absolute',
    end: -6,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: COLORS.PRIMARY,
  },
  bar: {
    flex: 1,
    justifyContent: 'center',
    marginVertical: SIZES.BASE / 4,
    paddingHorizontal: SIZES.BASE / 2,
    borderRadius: SIZES.CARD_BORDER_RADIUS,
  },
});
