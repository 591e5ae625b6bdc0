import { Platform, Switch as NativeSwitch, type SwitchProps } from 'react-native';
import { COLORS } from '@/foundation/theme';

export function Switch(props: SwitchProps) {
  const thumbColor = Platform.select({
    android: props.value ? COLORS.SWITCH_ON : COLORS.SWITCH_OFF,
    ios: undefined,
    default: COLORS.SWITCH_OFF,
  });
  return (
    <NativeSwitch
      thumbColor={thumbColor}
      ios_backgroundColor={COLORS.SWITCH_OFF}
      trackColor={{ true: COLORS.SWITCH_ON, false: COLORS.SWITCH_ON }}
      {...props}
    />
  );
}
