/*
 * Draws one pressable settings row with an icon, a label and, if asked, a switch or an arrow. It
 * keeps no state: a press only calls `onPress`, and the switch moves once the caller passes a new
 * `on`.
 */
import { StyleSheet, View } from 'react-native';
import { ChoiceRow } from '@/components/ChoiceRow';
import { Icon, type IconName } from '@/components/Icon';
import { BLUE_WHEN_ON, Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { COLORS, SIZES } from '@/foundation/theme';

interface AccountSettingRowProps {
  icon: IconName;
  label: string;
  onPress: () => void;
  /** Makes the row a switch. */
  on?: boolean;
  /** The row opens another page. */
  arrow?: boolean;
}

export function AccountSettingRow({ icon, label, onPress, on, arrow }: AccountSettingRowProps) {
  // Compares with undefined, since `on={false}` is a switch that is off, not a plain button.
  const isSwitch = on !== undefined;
  return (
    <ChoiceRow
      role={isSwitch ? 'switch' : 'button'}
      aria-label={label}
      aria-checked={on}
      onPress={onPress}
      style={styles.row}
    >
      <Icon name={icon} />
      <Text h3 left style={styles.label}>
        {label}
      </Text>
      {isSwitch && (
        // The row itself is what one presses: this switch only shows the state.
        <View aria-hidden style={styles.switch}>
          <Switch {...BLUE_WHEN_ON} accessible={false} value={on} />
        </View>
      )}
      {arrow && <Icon name="chevronEnd" size={20} />}
    </ChoiceRow>
  );
}

/**
 * The label's `flex: 1` pushes the switch or arrow to the end, and `minHeight` lets the row grow
 * with a long label.
 */
const styles = StyleSheet.create({
  row: {
    gap: SIZES.BASE * 0.75,
    minHeight: SIZES.BASE * 3.75,
    paddingVertical: SIZES.BASE / 2,
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },
  label: { flex: 1 },
  switch: { pointerEvents: 'none' },
});
