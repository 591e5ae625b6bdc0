/*
 * Maps the palette onto the colour, weight and size keys of a calendar's theme. Both backgrounds
 * are transparent, so what lies behind the calendar shows through, and disabled titles share their
 * colour with disabled days.
 */
import { COLORS } from './COLORS';

export const calendarTheme = {
  backgroundColor: COLORS.TRANSPARENT,
  calendarBackground: COLORS.TRANSPARENT,
  textSectionTitleColor: COLORS.PRIMARY,
  textSectionTitleDisabledColor: COLORS.TERNARY,
  selectedDayBackgroundColor: COLORS.PRIMARY,
  selectedDayTextColor: COLORS.WHITE,
  dayTextColor: COLORS.PRIMARY,
  todayTextColor: COLORS.RED,
  textDisabledColor: COLORS.TERNARY,
  monthTextColor: COLORS.SECONDARY,
  textDayFontWeight: '500',
  textDayHeaderFontWeight: '500',
  textMonthFontWeight: 'bold',
  textDayFontSize: 16,
  textMonthFontSize: 16,
  textDayHeaderFontSize: 16,
} as const;
