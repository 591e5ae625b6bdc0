import type { Ref } from 'react';
import { View, type DimensionValue, type ViewProps, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TourTarget } from '../Tour/TourTarget';
import { styles } from './styles';

// In the order of their precedence: a later flag wins.
const FLAGS = [
  'row',
  'center',
  'middle',
  'top',
  'bottom',
  'right',
  'left',
  'shadow',
  'fluid',
  'card',
] as const;

export interface BlockProps extends ViewProps, Partial<Record<(typeof FLAGS)[number], boolean>> {
  ref?: Ref<View>;
  flex?: boolean | number;
  space?: 'between' | 'around' | 'evenly';
  height?: DimensionValue;
  width?: DimensionValue;
  shadowColor?: string;
  backgroundColor?: string;
  /** Adds padding for the notch and the home indicator. A page inside the navigators has that already. */
  safe?: boolean;
  /** Keeps Android from dropping the view when it draws nothing, so that a guided tour can measure it. */
  walkthrough?: boolean;
}

export function Block({
  flex,
  space,
  height,
  width,
  shadowColor,
  backgroundColor,
  safe,
  walkthrough,
  style,
  ...rest
}: BlockProps) {
  const composed: ViewStyle[] = [styles.base];
  for (const flag of FLAGS) {
    if (rest[flag]) composed.push(styles[flag]);
    delete rest[flag];
  }
  if (flex) composed.push({ flex: Number(flex) });
  if (space) composed.push({ justifyContent: `space-${space}` });
  if (height) composed.push({ height });
  if (width) composed.push({ width });
  if (shadowColor) composed.push({ ...(composed.includes(styles.shadow) && styles.shadow), shadowColor });
  if (backgroundColor) composed.push({ backgroundColor });

  if (safe) return <SafeAreaView {...rest} style={[composed, style]} />;
  if (walkthrough) return <TourTarget {...rest} style={[composed, style]} />;
  return <View {...rest} style={[composed, style]} />;
}
