import { StyleSheet } from 'react-native';
import { getMonthDayAlphabetForCalendar, getOnlyYearForCalendar } from '@/foundation/format/DateUtils';
import { SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { LiveText } from '../LiveText';
import { Text } from '../Text';
import { MonthArrow } from './MonthArrow';
import { dayInMonthBeside, titleOf, type DayRange } from './months';

export interface MonthBarProps extends DayRange {
  /** Any day of the month to show. */
  month: string;
  /** Gets the first day of the new month that lies within the range. */
  onMonthChange: (day: string) => void;
}

/** The name of a month, between the arrows that lead to the months before and after. */
export function MonthBar({ month, onMonthChange, ...range }: MonthBarProps) {
  const [earlier, later] = [dayInMonthBeside(month, -1, range), dayInMonthBeside(month, 1, range)];
  const turnTo = (day?: string) => day && onMonthChange(day);
  return (
    <Block row middle>
      <MonthArrow towards="previousMonth" disabled={!earlier} onPress={() => turnTo(earlier)} />
      <LiveText h3 center ternary text={titleOf(month)} style={styles.month}>
        <Text h2 bold ternary>
          {getMonthDayAlphabetForCalendar(month)}
        </Text>{' '}
        {getOnlyYearForCalendar(month)}
      </LiveText>
      <MonthArrow towards="nextMonth" disabled={!later} onPress={() => turnTo(later)} />
    </Block>
  );
}

const styles = StyleSheet.create({ month: { minWidth: SIZES.BASE * 9 } });
