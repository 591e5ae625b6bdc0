import { StyleSheet, View } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';
import { Button, type ButtonProps } from '../Button';

interface DialogAnswersProps extends ButtonProps {
  /** The label of the safe answer, which changes nothing. */
  safeText: string;
  onSafePress?: () => void;
}

/**
 * The two answers that end a dialog. The safe one is outlined and comes first. The other one acts: it is filled,
 * comes last, and takes the properties of a button given here. Make it `red` only if it destroys something.
 */
export const DialogAnswers = ({ safeText, onSafePress, ...acting }: DialogAnswersProps) => (
  <View style={styles.row}>
    <Button outline primary height={SIZES.TOUCH_TARGET} text={safeText} onPress={onSafePress} />
    <Button height={SIZES.TOUCH_TARGET} style={styles.acting} {...acting} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SIZES.BASE / 2 },
  // An invisible border as wide as the safe answer's outline, or the two would not share the row equally.
  acting: { borderWidth: 2, borderColor: COLORS.TRANSPARENT },
});
