/*
 * Shows a speciality as a centred tile with its icon, its name and an optional line below. It only
 * lays out an IconTextCard; the parent supplies the extra line and handles the press.
 */
import { StyleSheet } from 'react-native';
import { IconTextCard } from '@/components/IconTextCard';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import type { SpecialityWithDoctorCount } from '@/records';
import { SpecialityIcon } from './SpecialityIcon';

interface SpecialityTileProps {
  /**
   * Only the name and the icon are needed, so a caller can pass an object that has no doctor
   * count.
   */
  speciality: Pick<SpecialityWithDoctorCount, 'specialityName' | 'specialityIcon'>;
  /** Under the name. */
  subtext?: string;
  disabled?: boolean;
  onPress: () => void;
}

export function SpecialityTile({ speciality, subtext, disabled, onPress }: SpecialityTileProps) {
  const { specialityName, specialityIcon } = speciality;
  return (
    <IconTextCard
      center
      text={specialityName}
      numberOfLines={3}
      subtext={subtext}
      icon={<SpecialityIcon uri={specialityIcon} />}
      disabled={disabled}
      onPress={onPress}
      style={styles.tile}
      iconContainerStyle={styles.disc}
      textStyle={styles.name}
      subTextStyle={styles.count}
    />
  );
}

/**
 * The name may take three lines, so the height has a minimum rather than a fixed value.
 */
const styles = StyleSheet.create({
  tile: { minHeight: 148, maxHeight: '100%', marginVertical: 0, paddingHorizontal: SIZES.BASE / 2 },
  disc: { padding: 11 },
  name: { fontFamily: Theme.FONT_FAMILY_BOLD, fontWeight: '700', color: COLORS.TEXT_TERNARY },
  count: { color: COLORS.TEXT_SECONDARY },
});
