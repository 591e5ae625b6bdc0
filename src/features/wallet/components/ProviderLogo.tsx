/*
 * Shows a payment provider's picture, always 120 by 72, on a card with the theme's shared `card`
 * look and its padding set to a quarter of `SIZES.BASE`.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Illustration, type IllustrationName } from '@/components/Illustration';
import { card, SIZES } from '@/foundation/theme';

export const ProviderLogo = ({ name }: { name: IllustrationName }) => (
  <Block style={styles.card}>
    <Illustration name={name} width={120} height={72} />
  </Block>
);

const styles = StyleSheet.create({ card: { ...card, padding: SIZES.BASE / 4 } });
