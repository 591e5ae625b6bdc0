import { createContext, type ReactNode } from 'react';
import { StyleSheet, View, type Animated, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/foundation/i18n';
import { useLoop } from '../useLoop';

const SWEEP_MS = 1200;

export const Sweep = createContext<Animated.Value | undefined>(undefined);

/** Shown in place of content that is loading: one highlight sweeps over all the `Shape`s inside it. */
export function Skeleton({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const sweep = useLoop(SWEEP_MS);
  return (
    <View accessible role="progressbar" aria-label={t('Generic:loading')} style={[styles.area, style]}>
      <Sweep value={sweep}>{children}</Sweep>
    </View>
  );
}

const styles = StyleSheet.create({ area: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' } });
