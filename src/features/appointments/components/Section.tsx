import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';

interface SectionProps {
  title: TranslationKey;
  /** An `IconButton` at the title's end. */
  action?: ReactNode;
  children?: ReactNode;
}

/** A titled part of a card or of the details, for what is too long to fit beside its label. */
export const Section = ({ title, action, children }: SectionProps) => (
  <View role="group" aria-label={t(title)} style={styles.section}>
    <View style={styles.heading}>
      <Text h4 left secondary style={styles.title}>
        {t(title)}
      </Text>
      {!!action && <View style={styles.action}>{action}</View>}
    </View>
    {children}
  </View>
);

/** A remark in place of a section's content. */
export const SectionNote = ({ text = 'AppointmentsScreen:noDataFound' }: { text?: TranslationKey }) => (
  <Text h4 center muted>
    {t(text)}
  </Text>
);

const styles = StyleSheet.create({
  section: {
    gap: SIZES.BASE / 2,
    paddingTop: SIZES.BASE * 0.75,
    borderTopWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  // The button is higher than the title, and must not stretch its line.
  action: { marginVertical: -SIZES.BASE * 0.75, marginEnd: -SIZES.BASE / 2 },
});
