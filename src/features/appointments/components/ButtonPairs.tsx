import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SIZES } from '@/foundation/theme';

/** Below the main button of the details: what else can be done, so small that the facts begin in the first window. */
export function ButtonPairs({ children }: { children: ReactNode }) {
  const buttons = Children.toArray(children);
  return buttons.map(
    (_, place) =>
      place % 2 === 0 && (
        <View key={place} style={[styles.row, place === buttons.length - 1 && styles.single]}>
          {buttons.slice(place, place + 2)}
        </View>
      ),
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
  single: { paddingHorizontal: '25%' },
  button: { flex: 1, maxWidth: '100%' },
});

/** For each button in it. */
export const inPairs = { small: true, style: styles.button };
