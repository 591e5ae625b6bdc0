/*
 * Draws one of the two arrows beside a month's name, muted when it is disabled.
 */
import { t } from '@/foundation/i18n';
import { calendarTheme, COLORS } from '@/foundation/theme';
import { IconButton } from '../IconButton';

interface MonthArrowProps {
  /**
   * The value is also the end of the translation key, so the two must be renamed together.
   */
  towards: 'previousMonth' | 'nextMonth';
  disabled: boolean;
  onPress: () => void;
}

export function MonthArrow({ towards, disabled, onPress }: MonthArrowProps) {
  return (
    <IconButton
      label={t(`AppointmentWizard:${towards}`)}
      name={towards === 'nextMonth' ? 'chevronEnd' : 'chevronStart'}
      color={disabled ? COLORS.MUTED : calendarTheme.monthTextColor}
      disabled={disabled}
      onPress={onPress}
    />
  );
}
