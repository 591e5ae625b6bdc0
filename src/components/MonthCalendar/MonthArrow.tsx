import { StyleSheet } from 'react-native';
import { t } from '@/foundation/i18n';
import { calendarTheme, COLORS, SIZES } from '@/foundation/theme';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';

interface MonthArrowProps {
  towards: 'previousMonth' | 'nextMonth';
  disabled: boolean;
  onPress: () => void;
}

export function MonthArrow({ towards, disabled, onPress }: MonthArrowProps) {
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
        color={disabled ? COLORS.MUTED : calendarTheme.monthTextColor}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: {
    width: SIZES.TOUCH_TARGET,
    height: SIZES.TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
