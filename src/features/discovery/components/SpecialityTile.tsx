import { StyleSheet, View } from 'react-native';
import { IconTextCard } from '@/components/IconTextCard';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import { VectorFile } from '@/platform/vector';
import type { SpecialityWithDoctorCount } from '@/records';
import { doctorCountText } from '../doctorTexts';

const ICON = 34;

interface SpecialityTileProps {
  speciality: SpecialityWithDoctorCount;
  onPress: () => void;
}

export function SpecialityTile({ speciality, onPress }: SpecialityTileProps) {
  const { specialityName, specialityIcon, numOfDoctors } = speciality;
  return (
    <IconTextCard
      center
      text={specialityName}
      numberOfLines={3}
      subtext={doctorCountText(numOfDoctors)}
      icon={
        specialityIcon ? (
          <VectorFile source={{ uri: specialityIcon }} width={ICON} height={ICON} />
        ) : (
          <View style={styles.placeholder} />
        )
      }
      onPress={onPress}
      style={styles.tile}
      iconContainerStyle={styles.disc}
      textStyle={styles.name}
      subTextStyle={styles.count}
    />
  );
}

const styles = StyleSheet.create({
  tile: { minHeight: 148, maxHeight: '100%', marginVertical: 0, paddingHorizontal: SIZES.BASE / 2 },
  disc: { padding: 11 },
  placeholder: { width: ICON, height: ICON, borderRadius: ICON / 2, backgroundColor: COLORS.TERNARY },
  name: { fontFamily: Theme.FONT_FAMILY_BOLD, fontWeight: '700', color: COLORS.TEXT_TERNARY },
  count: { color: COLORS.TEXT_SECONDARY },
});
