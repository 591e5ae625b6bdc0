import { StyleSheet, View } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { Text } from '../Text';

/** A status as a dot in its colour, and its word: colour never speaks alone. Nothing without a word. */
export function StatusDot({ color, label, small }: { color: string; label: string; small?: boolean }) {
  if (!label) return null;
  return (
    <View style={styles.row}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text left h5={small} h4={!small} bold={!small} ternary={!small} style={styles.word}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.375 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  word: { flexShrink: 1 },
});
