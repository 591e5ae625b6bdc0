import { StyleSheet, View } from 'react-native';
import { getMonthDayAlphabetForCalendar, getOnlyYearForCalendar } from '@/foundation/format/DateUtils';
import { isRTL, Translator } from '@/foundation/i18n';
import { calendarTheme, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { LiveText } from '../LiveText';
import { Text } from '../Text';
import { useSwipe } from '../useSwipe';
import { DayButton } from './DayButton';
import { MonthArrow } from './MonthArrow';
import { dayInMonthBeside, isWithin, weeksOf, type DayRange } from './months';

const WEEKDAYS = Translator.select({ ltr: 'Su Mo Tu We Th Fr Sa', rtl: 'ح ن ث ر خ ج س' }).split(' ');
const SWIPE_DISTANCE = 50;

/** Days are texts "YYYY-MM-DD". */
interface MonthCalendarProps extends DayRange {
  /** Any day of the month to show. */
  month: string;
  selectedDay?: string | null;
  /** The marked days, each with what a screen reader says of its mark. */
  marks?: Record<string, string>;
  onDayPress: (day: string) => void;
  /** Gets the first day of the new month that can be pressed. */
  onMonthChange: (day: string) => void;
}

export function MonthCalendar({
  month,
  selectedDay,
  marks,
  onDayPress,
  onMonthChange,
  ...range
}: MonthCalendarProps) {
  const [earlier, later] = [dayInMonthBeside(month, -1, range), dayInMonthBeside(month, 1, range)];
  const turnTo = (day?: string) => day && onMonthChange(day);
  const swipe = useSwipe({
    onEnd(distance) {
      const onwards = isRTL ? distance : -distance;
      if (Math.abs(onwards) >= SWIPE_DISTANCE) turnTo(onwards > 0 ? later : earlier);
    },
  });
  const [name, year] = [getMonthDayAlphabetForCalendar(month), getOnlyYearForCalendar(month)];
  const title = `${name} ${year}`;

  return (
    <View {...swipe}>
      <Block row middle>
        <MonthArrow towards="previousMonth" disabled={!earlier} onPress={() => turnTo(earlier)} />
        <LiveText h3 center ternary text={title} style={styles.month}>
          <Text h2 bold ternary>
            {name}
          </Text>{' '}
          {year}
        </LiveText>
        <MonthArrow towards="nextMonth" disabled={!later} onPress={() => turnTo(later)} />
      </Block>
      <Block row aria-hidden style={styles.weekdays}>
        {WEEKDAYS.map((weekday) => (
          <Text key={weekday} h4 center color={calendarTheme.textSectionTitleColor} style={styles.cell}>
            {weekday}
          </Text>
        ))}
      </Block>
      <View role="radiogroup" aria-label={title}>
        {weeksOf(month).map((week, row) => (
          <Block key={row} row>
            {week.map((day, column) =>
              day ? (
                <DayButton
                  key={day}
                  day={day}
                  selected={day === selectedDay}
                  disabled={!isWithin(day, range)}
                  mark={marks?.[day]}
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

const styles = StyleSheet.create({
  month: { minWidth: SIZES.BASE * 9 },
  weekdays: { paddingVertical: SIZES.BASE / 4 },
  cell: { flex: 1 },
});
