import { StyleSheet, View } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { Button, type ButtonProps } from '../Button';

interface CardButtonsProps {
  change: ButtonProps;
  remove: ButtonProps;
}

/** The two buttons at the foot of each card of a list. Filled ones would draw the eye away from the cards. */
export const CardButtons = ({ change, remove }: CardButtonsProps) => (
  <View style={styles.row}>
    <Button small outline primary {...change} style={styles.button} />
    <Button small outline red {...remove} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
  button: { maxWidth: '50%' },
});
