import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, isTextHuge, SIZES } from '@/foundation/theme';
import { Text } from '../Text';

/** A label, and beside it its value: a text or any other element. */
export const FactRow = ({
  label,
  first,
  colon,
  long = isTextHuge(),
  children,
}: {
  label: TranslationKey;
  first?: boolean;
  /** Adds a colon to a label whose own text has none. */
  colon?: boolean;
  /** Puts the value below its label, for a value of many lines. */
  long?: boolean;
  children?: ReactNode;
}) => (
  <View role="group" aria-label={t(label)} style={[!long && styles.row, !first && styles.parted]}>
    <Text h4 left secondary style={!long && styles.label}>
      {t(label)}
      {colon && ':'}
    </Text>
    <View style={!long && styles.value}>
      {typeof children === 'string' ? (
        <Text h4 bold left ternary>
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SIZES.BASE / 2 },
  parted: { paddingTop: SIZES.BASE * 0.75, borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  label: { width: '46%' },
  value: { flex: 1 },
});
