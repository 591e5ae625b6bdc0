import { StyleSheet, View } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { LiveText } from '../LiveText';
import { Text } from '../Text';

interface StatusDotProps {
  color: string;
  label: string;
  small?: boolean;
  /** A screen reader says each change. */
  live?: boolean;
}

/** A coloured dot and its word, since not everybody can tell colours apart. Without a word nothing is drawn. */
export function StatusDot({ color, label, small, live }: StatusDotProps) {
  if (!label) return null;
  const look = { left: true, h5: small, h4: !small, bold: !small, ternary: !small, style: styles.word };
  return (
    <View style={styles.row}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      {live ? <LiveText {...look} text={label} /> : <Text {...look}>{label}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.375 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  word: { flexShrink: 1 },
});
