import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';

interface RatingRowProps {
  label: string;
  /** 0 until it is rated. */
  stars: number;
  onChange: (stars: number) => void;
  /** The stars are beside the label, not under it. */
  oneLine?: boolean;
  disabled?: boolean;
}

export function RatingRow({ label, stars, onChange, oneLine, disabled }: RatingRowProps) {
  return (
    <View style={oneLine && styles.row}>
      <Text h4 left ternary style={oneLine && [styles.half, styles.label]}>
        {label}
      </Text>
      <View role="radiogroup" aria-label={label} style={[styles.row, oneLine && styles.half]}>
        {[1, 2, 3, 4, 5].map((star) => (
          <Touchable
            key={star}
            role="radio"
            aria-checked={star === stars}
            aria-label={`${star} ${t('rating:outOfFive')}`}
            disabled={disabled}
            onPress={() => onChange(star)}
            style={styles.star}
          >
            <Icon
              name={star <= stars ? 'star' : 'starEmpty'}
              size={26}
              color={star <= stars ? COLORS.FEEDBACK_AWAY : COLORS.PRIMARY}
            />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  label: { paddingEnd: SIZES.BASE / 2 },
  star: {
    flexShrink: 1,
    width: SIZES.TOUCH_TARGET,
    height: SIZES.TOUCH_TARGET,
    justifyContent: 'center',
  },
});
