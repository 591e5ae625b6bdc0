/*
 * Draws a rating as five stars in a row, which a screen reader meets as one image with one label.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Icon } from '../Icon';

interface StarsProps {
  /** From 0 to 5; drawn to the nearest half star. */
  rating: number;
  size?: number;
}

export function Stars({ rating, size = SIZES.ICON }: StarsProps) {
  // A rating of 3.7 becomes 7.4, then 7, then 3.5: stars 1 to 3 are full, star 4 is half, star 5
  // has the border colour.
  const shown = Math.round(rating * 2) / 2;
  return (
    <View accessible role="img" aria-label={`${shown} ${t('rating:outOfFive')}`} style={styles.row}>
      {[1, 2, 3, 4, 5].map((star) => (
        <Icon
          key={star}
          name={star - shown === 0.5 ? 'starHalf' : 'star'}
          size={size}
          color={star - shown < 1 ? COLORS.FEEDBACK_AWAY : COLORS.BORDER}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
