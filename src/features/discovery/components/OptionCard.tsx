/*
 * Draws one of four fixed ways to get care as a coloured card with an icon. The caller names the
 * option and handles the press; icon and texts come from the table below.
 */
import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { IconTextCard } from '@/components/IconTextCard';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, SIZES, Theme } from '@/foundation/theme';

/**
 * With satisfies, the entries are checked but the four keys stay known, so OptionCard accepts only
 * these names. A Record annotation would let any string through.
 */
const OPTIONS = {
  instant: { icon: 'stethoscope', title: null, text: 'BookAppointment:seeDoctors' },
  online: { icon: 'video', title: 'BookAppointment:schedule', text: 'BookAppointment:virtual' },
  clinic: { icon: 'clinic', title: 'BookAppointment:schedule', text: 'BookAppointment:clinic' },
  homeCare: { icon: 'home', title: null, text: 'BookAppointment:homeCare' },
} satisfies Record<string, { icon: IconName; title: TranslationKey | null; text: TranslationKey }>;

/** One way to get care. */
export function OptionCard({ option, onPress }: { option: keyof typeof OPTIONS; onPress: () => void }) {
  // The table marks a missing title with null, which is turned into undefined for the card:
  // instant and homeCare show their text alone.
  const { icon, title, text } = OPTIONS[option];
  return (
    <IconTextCard
      row
      left
      color={COLORS.PRIMARY}
      icon={<Icon name={icon} size={40} color={COLORS.WHITE} />}
      title={title ? t(title) : undefined}
      text={t(text)}
      numberOfLines={2}
      onPress={onPress}
      style={styles.card}
      textStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 104, gap: SIZES.BASE / 2, marginVertical: 0, paddingHorizontal: SIZES.BASE * 1.25 },
  text: {
    fontFamily: Theme.FONT_FAMILY_BOLD,
    fontWeight: '700',
    fontSize: SIZES.H2,
    lineHeight: 28,
    color: COLORS.WHITE,
  },
});
