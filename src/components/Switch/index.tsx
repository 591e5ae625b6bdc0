import { Platform, Switch as NativeSwitch, type SwitchProps } from 'react-native';
import { COLORS } from '@/foundation/theme';

export function Switch(props: SwitchProps) {
  const thumbColor =
    props.thumbColor ??
    Platform.select({
      android: props.value ? COLORS.SWITCH_ON : COLORS.SWITCH_OFF,
      ios: undefined,
      default: COLORS.SWITCH_OFF,
    });
  return (
    <NativeSwitch
      // A phone's leaves out the other name.
      accessibilityLabel={props['aria-label']}
      // A browser has a second name for the colour of the thumb while it is on.
      {...{ thumbColor, activeThumbColor: thumbColor }}
      ios_backgroundColor={COLORS.SWITCH_OFF}
      trackColor={{ true: COLORS.SWITCH_ON, false: COLORS.SWITCH_ON }}
      {...props}
    />
  );
}
