/*
 * Renders a menu tile with an icon in a circle, a name, and an optional count and pin. `count` and
 * `pin` are settled first, and both the drawing and the spoken label use them, so what is read out
 * matches what is shown. The tile keeps no state and passes `onPress` straight on.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { Badge } from '../Badge';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { wordFit } from '../Text/wordFit';
import { Tile, type TileProps } from '../Tile';

interface CategoryCard2Props extends Pick<TileProps, 'onPress' | 'style'> {
  text?: string;
  /** The icon. */
  top?: ReactNode;
  numberOnBadge?: number;
  pinned?: boolean;
  /** The dashed tile that adds a shortcut. It shows neither badge nor pin. */
  dotted?: boolean;
}

/** A tile of a doctor's menu. Unlike `CategoryCard` it can show a count and a pin. */
export function CategoryCard2({
  text = '',
  top,
  numberOnBadge = 0,
  pinned,
  dotted,
  onPress,
  style,
}: CategoryCard2Props) {
  // `dotted` overrides both props, whatever the caller passes with it.
  const count = dotted ? 0 : numberOnBadge;
  const pin = pinned && !dotted;
  // The badge and the pin are otherwise only visual, so the label spells them out. "Visits" with a
  // count of 3 and a pin gives "Visits, 3, " and the translated word for pinned; a count of 0 or a
  // missing pin becomes a falsy entry, which `filter` drops.
  const label = [text, count > 0 && count, pin && t('Generic:pinned')].filter(Boolean).join(', ');

  return (
    <Tile aria-label={label} onPress={onPress} style={[styles.card, dotted && styles.dashed, style]}>
      {pin && <Icon name="pin" size={18} style={styles.pin} />}
      {!!top && <View style={[styles.circle, dotted && styles.dashed]}>{top}</View>}
      <Text h4 medium ternary center {...wordFit(text)} style={styles.text}>
        {text}
      </Text>
      <Badge count={count} style={styles.badge} />
    </Tile>
  );
}

/**
 * `dashed` comes after `card` and `circle` in the style arrays, so its background replaces theirs.
 */
const styles = StyleSheet.create({
  card: { minHeight: 70, padding: 10, borderRadius: 15 },
  circle: { padding: 10, borderRadius: 25, backgroundColor: COLORS.GREY_LIGHT },
  dashed: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.PRIMARY,
    backgroundColor: COLORS.BODY,
  },
  text: { marginVertical: 7 },
  pin: { position: 'absolute', top: 12, end: 12 },
  badge: { position: 'absolute', top: -10, end: -10 },
});
