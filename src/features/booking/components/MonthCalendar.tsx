/** The only file that imports the calendar package, which is large: reach it through `import()`. */
import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import { Calendar, LocaleConfig, type DateData } from 'react-native-calendars';
import type { MarkedDates } from 'react-native-calendars/src/types';
import { Block } from '@/components/Block';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { getMonthDayAlphabetForCalendar, getOnlyYearForCalendar } from '@/foundation/format/DateUtils';
import { isRTL, t } from '@/foundation/i18n';
import { calendarTheme, COLORS, SIZES, Theme } from '@/foundation/theme';
import { dayInMonthBeside, lastBookableDay, today } from '../rules/slots';
import { dayText } from '../rules/slotTexts';
import type { Day } from '../types';
import { calendarLocales } from './calendarLocales';

Object.assign(LocaleConfig.locales, calendarLocales);
LocaleConfig.defaultLocale = isRTL ? 'ar' : 'en';

const theme = {
  ...calendarTheme,
  textDayHeaderFontFamily: Theme.FONT_FAMILY,
  textDayHeaderFontSize: SIZES.H4,
  weekVerticalMargin: 1,
};

interface MonthCalendarProps {
  /** Its month is the one shown; without it, this month. */
  selectedDay: Day | null;
  daysWithSlots: Day[];
  /** Turning to another month chooses its first bookable day. */
  onDaySelect: (day: Day) => void;
}

export function MonthCalendar({ selectedDay, daysWithSlots, onDaySelect }: MonthCalendarProps) {
  const shown = selectedDay ?? today();
  const [earlier, later] = [dayInMonthBeside(shown, -1), dayInMonthBeside(shown, 1)];
  const turnTo = (day?: Day) => day && onDaySelect(day);

  const markedDates: MarkedDates = Object.fromEntries(daysWithSlots.map((day) => [day, { marked: true }]));
  if (selectedDay) markedDates[selectedDay] = { ...markedDates[selectedDay], selected: true };

  return (
    <Calendar
      initialDate={dayjs(shown).format('YYYY-MM-01')}
      minDate={today()}
      maxDate={lastBookableDay()}
      markedDates={markedDates}
      theme={theme}
      hideExtraDays
      hideArrows
      enableSwipeMonths
      // A swipe presses these.
      onPressArrowLeft={() => turnTo(earlier)}
      onPressArrowRight={() => turnTo(later)}
      onDayPress={({ dateString }) => onDaySelect(dateString)}
      dayComponent={DayButton}
      renderHeader={() => (
        <Block row middle>
          <Arrow towards="previousMonth" disabled={!earlier} onPress={() => turnTo(earlier)} />
          <Text h3 center ternary style={styles.month}>
            <Text h2 bold ternary>
              {getMonthDayAlphabetForCalendar(shown)}
            </Text>{' '}
            {getOnlyYearForCalendar(shown)}
          </Text>
          <Arrow towards="nextMonth" disabled={!later} onPress={() => turnTo(later)} />
        </Block>
      )}
    />
  );
}

interface ArrowProps {
  towards: 'previousMonth' | 'nextMonth';
  disabled: boolean;
  onPress: () => void;
}

function Arrow({ towards, disabled, onPress }: ArrowProps) {
  return (
    <Touchable
      role="button"
      aria-label={t(`AppointmentWizard:${towards}`)}
      disabled={disabled}
      onPress={onPress}
      style={styles.target}
    >
      <Icon
        name={towards === 'nextMonth' ? 'chevronEnd' : 'chevronStart'}
        color={disabled ? COLORS.MUTED : COLORS.SECONDARY}
      />
    </Touchable>
  );
}

interface DayButtonProps {
  date?: DateData;
  marking?: MarkedDates[string];
  onPress?: (date: DateData) => void;
}

/** In place of the package's own day, which is too small to hit and speaks only English. */
function DayButton({ date, marking, onPress }: DayButtonProps) {
  if (!date) return null;
  const disabled = date.dateString < today() || date.dateString > lastBookableDay();
  const hasSlots = !disabled && marking?.marked;
  const fill = marking?.selected ? COLORS.RED : hasSlots ? COLORS.SEC : undefined;
  const color = fill ? COLORS.WHITE : disabled ? COLORS.MUTED : COLORS.PRIMARY;
  return (
    <Touchable
      role="radio"
      aria-label={dayText(date.dateString) + (hasSlots ? `, ${t('AppointmentWizard:hasFreeTimes')}` : '')}
      aria-checked={!!marking?.selected}
      disabled={disabled}
      onPress={() => onPress?.(date)}
      style={styles.target}
    >
      <Block middle backgroundColor={fill} style={styles.disc}>
        <Text h4 bold={!!fill} color={color}>
          {date.day}
        </Text>
      </Block>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  month: { minWidth: SIZES.BASE * 9 },
  target: {
    width: SIZES.TOUCH_TARGET,
    height: SIZES.TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { width: 36, height: 36, borderRadius: 18 },
});
