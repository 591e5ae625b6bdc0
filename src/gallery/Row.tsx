/*
 * Wraps each child in a view with `flex: 1`, so the width is split evenly whatever the children's
 * own sizes.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SIZES } from '@/foundation/theme';

/** Samples side by side, in equal shares. */
export function Row({ children }: { children: ReactNode }) {
  // A null or false among several children still gets its wrapper, and so leaves an empty share.
  return (
    <View style={styles.row}>
      {Children.map(children, (child) => (
        <View style={styles.share}>{child}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SIZES.BASE * 0.75 },
  share: { flex: 1 },
});
