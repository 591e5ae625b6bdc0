import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';
import { Text } from '../Text';
import { wordFit } from '../Text/wordFit';
import { Tile, type TileProps } from '../Tile';

interface CategoryCardProps extends Pick<TileProps, 'onPress' | 'style'> {
  text?: string;
  /** The icon. */
  top?: ReactNode;
  /** Shows a spinner in place of the icon, and blocks presses. */
  loading?: boolean;
}

/** A tile of a menu: an icon above a name. */
export function CategoryCard({ text = '', top, loading, onPress, style }: CategoryCardProps) {
  return (
    <Tile
      aria-label={text}
      aria-busy={loading}
      disabled={loading}
      onPress={onPress}
      style={[styles.card, style]}
    >
      <View style={loading && styles.busy}>
        {/* The icon keeps its place under the spinner, so that the row does not jump. */}
        <View style={loading && styles.unseen}>{top}</View>
        {loading && <ActivityIndicator aria-hidden color={COLORS.PRIMARY} style={StyleSheet.absoluteFill} />}
      </View>
      <Text h4 medium ternary center {...wordFit(text)} style={styles.text}>
        {text}
      </Text>
    </Tile>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 70, padding: SIZES.BASE },
  busy: { minWidth: 20, minHeight: 20 },
  unseen: { opacity: 0 },
  text: { marginTop: SIZES.BASE / 1.5 },
});
