import { StyleSheet, View } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';
import { Button, type ButtonProps } from '../Button';

interface DialogAnswersProps extends ButtonProps {
  /** Of the safe answer, which changes nothing. */
  safeText: string;
  onSafePress?: () => void;
}

/**
 * The two answers that end a dialog: the safe one outlined and first, the acting one filled and last.
 * The button's own properties are the acting one's; it is `red` only where it destroys something.
 */
export const DialogAnswers = ({ safeText, onSafePress, ...acting }: DialogAnswersProps) => (
  <View style={styles.row}>
    <Button outline primary height={SIZES.TOUCH_TARGET} text={safeText} onPress={onSafePress} />
    <Button height={SIZES.TOUCH_TARGET} style={styles.acting} {...acting} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SIZES.BASE / 2 },
  // As wide as the outline of the other, or the two would not share the row equally.
  acting: { borderWidth: 2, borderColor: COLORS.TRANSPARENT },
});
