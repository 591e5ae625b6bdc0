import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { card, SIZES } from '@/foundation/theme';

interface TotalProps {
  label: string;
  amount: string;
  /** Set for a voucher's number, which is longer than an amount. */
  isLong?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The amount of a payment, as its provider charges it. */
export const Total = ({ label, amount, isLong, style }: TotalProps) => (
  <Block row space="between" role="group" aria-label={label} style={[styles.total, style]}>
    <Text h3 bold>
      {label}
    </Text>
    <Text h1={!isLong} h3={isLong} bold ternary>
      {amount}
    </Text>
  </Block>
);

const styles = StyleSheet.create({ total: { ...card, alignItems: 'center', gap: SIZES.BASE } });
