import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { SIZES } from '@/foundation/theme';

export function BillLine({ label, amount, large }: { label: string; amount: string; large?: boolean }) {
  return (
    <Block row space="between" role="group" aria-label={label} style={styles.line}>
      <Text h4={!large} h2={large} bold={large} ternary={large}>
        {label}
      </Text>
      <Text h4={!large} h1={large} bold ternary>
        {amount}
      </Text>
    </Block>
  );
}

const styles = StyleSheet.create({ line: { alignItems: 'center', gap: SIZES.BASE } });
