import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { SIZES } from '@/foundation/theme';

interface FactProps {
  label: string;
  value: string;
  /** Large and centred, for the few facts that a step is about. */
  prominent?: boolean;
  /** The value is what somebody wrote, in whichever language. */
  typed?: boolean;
}

/** A label above its value. */
export function Fact({ label, value, prominent, typed }: FactProps) {
  return (
    <Block style={styles.fact}>
      <Text h5={!prominent} h4={prominent} left={!prominent} center={prominent}>
        {label}
      </Text>
      {typed ? (
        <TypedText h3 h4={false} bold text={value} />
      ) : (
        <Text h3={!prominent} h2={prominent} left={!prominent} center={prominent} bold ternary>
          {value}
        </Text>
      )}
    </Block>
  );
}

const styles = StyleSheet.create({ fact: { flexShrink: 1, gap: SIZES.BASE / 4 } });
