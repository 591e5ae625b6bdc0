import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { card, SIZES } from '@/foundation/theme';

interface TotalProps {
  label: string;
  amount: string;
  style?: StyleProp<ViewStyle>;
}

/** What a payment comes to, as its provider charges it. */
export const Total = ({ label, amount, style }: TotalProps) => (
  <Block row space="between" role="group" aria-label={label} style={[styles.total, style]}>
    <Text h3 bold>
      {label}
    </Text>
    <Text h1 bold ternary>
      {amount}
    </Text>
  </Block>
);

const styles = StyleSheet.create({ total: { ...card, alignItems: 'center', gap: SIZES.BASE } });
