/*
 * Shows a doctor's availabilities as a list of cards that can be refreshed, each with a delete
 * button. It keeps no state: the parent says which card is being deleted and whether deletion is
 * locked, and gets back the id of the pressed card.
 */
import { StyleSheet } from 'react-native';
import { FlatListPagination } from '@/components/FlatListPagination';
import { SIZES } from '@/foundation/theme';
import type { DoctorAvailability } from '@/records';
import { AvailabilityCard } from '../components/AvailabilityCard';

interface AvailabilityListProps {
  availabilities: DoctorAvailability[];
  /** The availability that is being deleted. */
  deletingId?: number;
  /** Nothing can be deleted for now. */
  locked: boolean;
  onRefresh: () => void;
  onDelete: (availabilityId: number) => void;
}

/**
 * The key joins id and start time, so entries with the same id but different starts still get
 * separate keys.
 */
export const AvailabilityList = ({
  availabilities,
  deletingId,
  locked,
  onRefresh,
  onDelete,
}: AvailabilityListProps) => (
  <FlatListPagination
    role="list"
    data={availabilities}
    refresh={onRefresh}
    contentContainerStyle={styles.list}
    renderItem={({ item }) => (
      <AvailabilityCard
        availability={item}
        deleteButton={{
          loading: item.availabilityId === deletingId,
          disabled: locked,
          onPress: () => onDelete(item.availabilityId),
        }}
      />
    )}
    keyExtractor={({ availabilityId, startTime }) => `${availabilityId} ${startTime}`}
  />
);

const styles = StyleSheet.create({ list: { paddingBottom: SIZES.BASE * 2 } });
