/*
 * Draws a row of icons for the given modes and reads them out as one image, with their translated
 * names joined by commas.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';

/**
 * Each key is also the name of an icon, and `Mode` is derived from the keys.
 */
const MODES = {
  phone: 'doctorFilter:audio',
  video: 'doctorFilter:video',
  chat: 'doctorFilter:chat',
  clinic: 'AppointmentDetails:clinic',
} as const;

type Mode = keyof typeof MODES;

/** The ways in which a doctor consults, as pictures that cannot be pressed. */
export function ModeIcons(props: { modes: (Mode | false | null | undefined)[] }) {
  // Falsy entries let a caller write `condition && 'video'`. The order of the rest is kept.
  const modes = props.modes.filter((mode): mode is Mode => !!mode);
  // Otherwise an image without a name would remain.
  if (modes.length === 0) return null;
  return (
    <View
      accessible
      role="img"
      aria-label={modes.map((mode) => t(MODES[mode])).join(', ')}
      style={styles.row}
    >
      {modes.map((mode) => (
        <Icon key={mode} name={mode} size={20} color={COLORS.TEXT_PRIMARY} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', gap: SIZES.BASE / 2, paddingTop: 2 },
});
