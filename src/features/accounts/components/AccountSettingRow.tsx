import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { ChoiceRow } from '@/components/ChoiceRow';
import { Icon, type IconName } from '@/components/Icon';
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
        <Block style={[styles.track, on && styles.trackOn]}>
          <Block middle style={styles.thumb}>
            {on && <Icon name="tick" size={14} />}
          </Block>
        </Block>
      )}
      {arrow && <Icon name="chevronEnd" size={20} />}
    </ChoiceRow>
  );
}

const THUMB = 20;

const styles = StyleSheet.create({
  row: {
    gap: SIZES.BASE * 0.75,
    minHeight: SIZES.BASE * 3.75,
    paddingVertical: SIZES.BASE / 2,
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },
  label: { flex: 1 },
  track: { width: 44, padding: 3, borderRadius: THUMB, backgroundColor: COLORS.PLACEHOLDER },
  trackOn: { alignItems: 'flex-end', backgroundColor: COLORS.PRIMARY },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2, backgroundColor: COLORS.WHITE },
});
