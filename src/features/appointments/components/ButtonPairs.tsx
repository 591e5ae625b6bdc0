import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SIZES } from '@/foundation/theme';

/** Below the main button of the details: what else can be done, so that the facts begin in the first window. */
export function ButtonPairs({ children }: { children: ReactNode }) {
  const buttons = Children.toArray(children);
  return buttons.length > 0 && <View style={styles.pairs}>{buttons}</View>;
}

const styles = StyleSheet.create({
  pairs: { flexDirection: 'row', flexWrap: 'wrap', gap: SIZES.BASE * 0.75 },
  half: { flexBasis: '40%', maxWidth: '100%' },
});

/** For each button in it. */
export const inPairs = { small: true, style: styles.half };
