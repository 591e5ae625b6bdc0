import { Platform, type SwitchProps } from 'react-native';
import { COLORS } from '@/foundation/theme';
import { Switch as PlatformSwitch } from '@/platform/switch';

/** The properties of a switch on a white ground: blue while it is on, grey while it is off. */
export const BLUE_WHEN_ON = {
  trackColor: { true: COLORS.PRIMARY, false: COLORS.PLACEHOLDER },
  thumbColor: COLORS.WHITE,
  ios_backgroundColor: COLORS.PLACEHOLDER,
};

export function Switch(props: SwitchProps) {
  return (
    <PlatformSwitch
      // On phones the system's switch does not know `aria-label`.
      accessibilityLabel={props['aria-label']}
      thumbColor={Platform.select({
        android: props.value ? COLORS.SWITCH_ON : COLORS.SWITCH_OFF,
        ios: undefined,
        default: COLORS.SWITCH_OFF,
      })}
      ios_backgroundColor={COLORS.SWITCH_OFF}
      trackColor={{ true: COLORS.SWITCH_ON, false: COLORS.SWITCH_ON }}
      {...props}
    />
  );
}
