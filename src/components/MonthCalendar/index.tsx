/*
 * Shows one month as a grid of days under a bar with its name and arrows. It holds neither the
 * month nor the selected day: a press, an arrow or a swipe only calls back, and the view changes
 * when the caller passes new props. The limits of the range reach the bar, the swipe and the days
 * alike, so they agree on what can be chosen.
 */
import { StyleSheet, View } from 'react-native';
import { isRTL, Translator } from '@/foundation/i18n';
import { calendarTheme, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Text } from '../Text';
import { useSwipe } from '../useSwipe';
import { DayButton } from './DayButton';
import { MonthBar, type MonthBarProps } from './MonthBar';
import { dayInMonthBeside, isWithin, titleOf, weeksOf } from './months';

export { MonthBar };

/**
 * Both lists begin with Sunday. The names serve as React keys, so no two in a list may be equal.
 */
const WEEKDAYS = Translator.select({ ltr: 'Su Mo Tu We Th Fr Sa', rtl: 'ح ن ث ر خ ج س' }).split(' ');
const SWIPE_DISTANCE = 50;

/** Days are texts "YYYY-MM-DD". */
interface MonthCalendarProps extends MonthBarProps {
  /** Starts the weeks on Monday instead of Sunday. */
  mondayFirst?: boolean;
  /**
   * Compared as text, so it must have exactly the form of the days in the grid.
   */
  selectedDay?: string | null;
  /** The marked days, each with what a screen reader says of its mark. */
  marks?: Record<string, string>;
  /** Gives the colours of a day's dots, which then stand for its mark in place of a filled disc. */
  dotsOf?: (day: string) => string[];
  onDayPress: (day: string) => void;
}

export function MonthCalendar({
  month,
  mondayFirst,
  selectedDay,
  marks,
  dotsOf,
  onDayPress,
  onMonthChange,
  ...range
}: MonthCalendarProps) {
  // Turns the headings and the weeks by the same number, which keeps each day under its own name.
  // With 1, "Su" moves from the front to the end.
  const firstWeekday = mondayFirst ? 1 : 0;
  const swipe = useSwipe({
    onEnd(distance) {
      // Positive means towards the next month. From left to right, a distance of -80 gives 80; in
      // a right-to-left layout, 80 stays 80.
      const onwards = isRTL ? distance : -distance;
      const day = dayInMonthBeside(month, onwards > 0 ? 1 : -1, range);
      // A swipe that is too short, or that leads to a month with no day in the range, changes
      // nothing.
      if (day && Math.abs(onwards) >= SWIPE_DISTANCE) onMonthChange(day);
    },
  });

  return (
    <View {...swipe}>
      <MonthBar month={month} onMonthChange={onMonthChange} {...range} />
      <Block row aria-hidden style={styles.weekdays}>
        {[...WEEKDAYS.slice(firstWeekday), ...WEEKDAYS.slice(0, firstWeekday)].map((weekday) => (
          <Text key={weekday} h4 center color={calendarTheme.textSectionTitleColor} style={styles.cell}>
            {weekday}
          </Text>
        ))}
      </Block>
      <View role="radiogroup" aria-label={titleOf(month)}>
        {weeksOf(month, firstWeekday).map((week, row) => (
          <Block key={row} row>
            {week.map((day, column) =>
              day ? (
                <DayButton
                  key={day}
                  day={day}
                  selected={day === selectedDay}
                  disabled={!isWithin(day, range)}
                  mark={marks?.[day]}
                  dots={dotsOf?.(day)}
                  onPress={() => onDayPress(day)}
                />
              ) : (
                <View key={column} style={styles.cell} />
              ),
            )}
          </Block>
        ))}
      </View>
    </View>
  );
}

/**
 * Headings and blank places share `cell`, whose flex equals that of a day button, so the seven
 * columns line up.
 */
const styles = StyleSheet.create({
  weekdays: { paddingVertical: SIZES.BASE / 4 },
  cell: { flex: 1 },
});
