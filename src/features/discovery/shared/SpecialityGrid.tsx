import { StyleSheet, View } from 'react-native';
import { FlatListPagination } from '@/components/FlatListPagination';
import { NoDataFound } from '@/components/NoDataFound';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { SpecialityId, SpecialityWithDoctorCount } from '@/records';
import { SpecialityTile } from '../components/SpecialityTile';

export type CountedSpeciality = Omit<SpecialityWithDoctorCount, 'specialityDesc'>;

interface SpecialityGridProps {
  /** The specialities that match the search. */
  shown: CountedSpeciality[];
  /** Makes the line under each name. If this is absent, there is none. */
  countText?: (numOfDoctors: number) => string;
  disabled?: boolean;
  refresh: () => void;
  clearSearch: () => void;
  onPress: (specialityId: SpecialityId, specialityName: string) => void;
}

export function SpecialityGrid({
  shown,
  countText,
  disabled,
  refresh,
  clearSearch,
  onPress,
}: SpecialityGridProps) {
  if (shown.length === 0) return <NoneFound action="doctorProfile:clearAll" onPress={clearSearch} />;
  return (
    <FlatListPagination
      data={shown}
      numColumns={2}
      keyExtractor={(speciality) => String(speciality.specialityId)}
      renderItem={({ item }) => (
        <View style={styles.cell}>
          <SpecialityTile
            speciality={item}
            disabled={disabled}
            subtext={countText?.(item.numOfDoctors)}
            onPress={() => onPress(item.specialityId, item.specialityName)}
          />
        </View>
      )}
      refresh={refresh}
      columnWrapperStyle={styles.row}
    />
  );
}

export const NoneFound = ({ action, onPress }: { action: TranslationKey; onPress: () => void }) => (
  <NoDataFound
    noDataImage
    content={t('registerScreen:specialtyNotFound')}
    button
    buttonText={t(action)}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', marginBottom: 10 },
  // A width of its own: with `flex`, a tile that is alone in its row would take both columns.
  cell: { width: '48.5%' },
});
