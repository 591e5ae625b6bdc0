import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { SIZES } from '@/foundation/theme';

/** The loading animation on a grey card, for a white page. Without a height it fills the page. */
export const LoadingCard = ({ height }: { height?: number }) => (
  <Block flex={!height} height={height} style={styles.card}>
    <LoadingAnimation />
  </Block>
);

const styles = StyleSheet.create({ card: { borderRadius: SIZES.CARD_BORDER_RADIUS, overflow: 'hidden' } });
