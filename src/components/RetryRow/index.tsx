/*
 * Draws a warning, an alert text and a refresh button in one row. It keeps no state: the button
 * only calls `onRetry`, and the caller decides when the row appears and goes.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { LiveText } from '@/components/LiveText';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';

interface RetryRowProps {
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Says that a read failed and offers to try again, beside content that is still worth showing. */
export function RetryRow({ onRetry, style }: RetryRowProps) {
  return (
    <View style={[styles.row, style]}>
      <Icon name="warning" color={COLORS.ERROR} />
      <LiveText role="alert" text={t('Generic:error')} h5 left ternary style={styles.message} />
      <Button outline primary width={104} text={t('Generic:refresh')} onPress={onRetry} />
    </View>
  );
}

/**
 * `card` is spread first so that the row's own values win. The message takes the width that the
 * icon and button leave.
 */
const styles = StyleSheet.create({
  row: { ...card, flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75 },
  message: { flex: 1 },
});
