import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Icon } from '@/components/Icon';
import { LiveText } from '@/components/LiveText';
import { card, COLORS, SIZES } from '@/foundation/theme';

/** Says what keeps the user from going on. Unlike a toast it stays for as long as that is true. */
export function Notice({ text }: { text: string }) {
  return (
    <Block row style={styles.notice}>
      <Icon name="warning" color={COLORS.RED} />
      <LiveText role="alert" text={text} h4 left ternary style={styles.text} />
    </Block>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...card,
    gap: SIZES.BASE * 0.75,
    padding: SIZES.BASE * 0.75,
    borderWidth: 1.5,
    borderColor: COLORS.RED,
  },
  text: { flex: 1 },
});
