import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, isTextLarge, SIZES } from '@/foundation/theme';

/** A grey band with several values side by side, each under its label. */
export const FactBand = ({ facts }: { facts: [label: TranslationKey, value: string][] }) => (
  <View style={styles.band}>
    {facts.map(([label, value]) => (
      <View key={label} role="group" aria-label={t(label)} style={styles.fact}>
        <Text h5 left>
          {t(label)}
        </Text>
        <TypedText h5 bold text={value} />
      </View>
    ))}
  </View>
);

export const ReportSection = ({ title, children }: { title: TranslationKey; children: ReactNode }) => (
  <View role="group" aria-label={t(title)} style={styles.section}>
    <Text h4 bold left ternary role="heading">
      {t(title)}
    </Text>
    {children}
  </View>
);

export const ReportBox = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.box, style]}>{children}</View>
);

/** A fixed sentence for a part of the report that the doctor has left empty. */
export const Sentence = ({ text }: { text: TranslationKey }) => (
  <Text h4 left>
    {t(text)}
  </Text>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SIZES.BASE / 2,
    padding: SIZES.BASE / 2,
    backgroundColor: COLORS.GREY_LIGHT,
  },
  fact: { flexGrow: 1, flexBasis: isTextLarge() ? '40%' : 0 },
  section: { gap: SIZES.BASE / 4 },
  box: { padding: SIZES.BASE / 2, borderWidth: 1, borderColor: COLORS.BLACK },
});
