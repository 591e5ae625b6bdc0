/*
 * Draws a fixed row of modes, each as a checkbox that is disabled and either ticked or not. The
 * component takes no props and holds no state, so what it shows depends only on the table below
 * and the language.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';

/**
 * `offered` drives the spoken state, the closing icon and its colour together, so they cannot
 * disagree. `icon` is also the React key and must stay unique.
 */
const MODES = [
  { icon: 'phone', label: 'Calendar:audio', offered: false },
  { icon: 'video', label: 'Calendar:video', offered: true },
  { icon: 'chat', label: 'Calendar:message', offered: true },
] as const;

/** Shows the modes of consultation. They are always the same, so nobody can change them. */
export const ConsultationModes = () => (
  <View style={styles.card}>
    <Text h5 center>
      {t('SelectModeScreen:mode')}
    </Text>
    <View style={styles.row}>
      {MODES.map(({ icon, label, offered }) => (
        <View
          key={icon}
          accessible
          role="checkbox"
          aria-label={t(label)}
          aria-checked={offered}
          aria-disabled
          style={styles.mode}
        >
          <Icon name={icon} color={COLORS.TEXT_PRIMARY} />
          <Text h5>{t(label)}</Text>
          <Icon name={offered ? 'success' : 'close'} size={20} color={offered ? COLORS.GREEN : COLORS.GRAY} />
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 0.75, marginTop: SIZES.BASE / 2 },
  row: { flexDirection: 'row' },
  mode: { flex: 1, alignItems: 'center', gap: SIZES.BASE / 4 },
});
