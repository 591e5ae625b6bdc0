import { StyleSheet } from 'react-native';
import { FlatListPagination } from '@/components/FlatListPagination';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { NoDataFound } from '@/components/NoDataFound';
import { SearchStrip } from '@/components/SearchStrip';
import { StepProgress } from '@/components/StepProgress';
import { DoctorCardSkeleton } from '@/features/discovery/shared/DoctorCardSkeleton';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { InstantDoctor } from '@/records';
import type { Reading } from '@/store/useRead';
import { DoctorFilterModal } from '../components/DoctorFilterModal';
import { InstantDoctorCard } from '../components/InstantDoctorCard';
import { NoDoctorAvailable } from '../components/NoDoctorAvailable';
import { matchingDoctors, NO_FILTERS, type InstantDoctorFilters } from '../rules/instantDoctors';
import { RejoinOffer } from '../shared/RejoinOffer';

interface DoctorInstantListingProps {
  state: {
    /** The doctors of the chosen speciality. */
    doctors: Pick<Reading<InstantDoctor[]>, 'data' | 'failed' | 'reload'>;
    filters: InstantDoctorFilters;
    showFilterModal: boolean;
  };
  actions: {
    setFilters: (filters: InstantDoctorFilters) => void;
    setShowFilterModal: (shown: boolean) => void;
    handleBookAppointment: (doctor: InstantDoctor) => void;
  };
}

export function DoctorInstantListing({ state, actions }: DoctorInstantListingProps) {
  const { doctors, filters } = state;
  const change = (changed: Partial<InstantDoctorFilters>) => actions.setFilters({ ...filters, ...changed });
  const hideFilter = () => actions.setShowFilterModal(false);

  return (
    <GlobalWrapper style={styles.page}>
      {doctors.data?.length !== 0 && (
        <SearchStrip
          value={filters.search}
          onChangeText={(search) => change({ search })}
          placeholder={t('AppointmentsScreen:searchByDoctor')}
          rightIcon={<Icon name="filter" size={25} />}
          text={t('doctorFilter:filters')}
          onIconPress={() => actions.setShowFilterModal(true)}
        />
      )}
      <StepProgress step={2} />
      <RejoinOffer />
      <Loaded
        read={doctors}
        skeleton={<DoctorCardSkeleton />}
        empty={<NoDoctorAvailable onRefresh={doctors.reload} />}
      >
        {(online) => <Doctors shown={matchingDoctors(online, filters)} state={state} actions={actions} />}
      </Loaded>
      <DoctorFilterModal
        {...filters}
        visible={state.showFilterModal}
        isGenderKnown={!!doctors.data?.some(({ doctorDTO }) => doctorDTO.gender)}
        onHide={hideFilter}
        setGender={(gender) => change({ gender })}
        setRating={(rating) => change({ rating })}
        clearFilters={() => {
          actions.setFilters(NO_FILTERS);
          hideFilter();
        }}
      />
    </GlobalWrapper>
  );
}

function Doctors({ shown, state, actions }: DoctorInstantListingProps & { shown: InstantDoctor[] }) {
  if (shown.length === 0)
    return (
      <NoDataFound
        noDataImage
        content={t('Doctors:noDoctorAvailable')}
        button
        buttonText={t('doctorProfile:clearAll')}
        onPress={() => actions.setFilters(NO_FILTERS)}
      />
    );
  return (
    <FlatListPagination
      role="list"
      data={shown}
      keyExtractor={({ doctorDTO }) => String(doctorDTO.id)}
      renderItem={({ item }) => (
        <InstantDoctorCard item={item} handleBookAppointment={actions.handleBookAppointment} />
      )}
      refresh={state.doctors.reload}
    />
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingBottom: 0 },
});
