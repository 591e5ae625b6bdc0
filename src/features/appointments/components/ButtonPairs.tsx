import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SIZES } from '@/foundation/theme';

/** Puts small buttons two in a row, so that the appointment's details below begin on the first screen. */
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

/** The properties of each button in `ButtonPairs`. */
export const inPairs = { small: true, style: styles.button };
