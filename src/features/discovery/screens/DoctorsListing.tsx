import { StyleSheet } from 'react-native';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Icon } from '@/components/Icon';
import { NoDataFound } from '@/components/NoDataFound';
import { PagedList } from '@/components/PagedList';
import { SearchStrip } from '@/components/SearchStrip';
import { StepProgress } from '@/components/StepProgress';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import type { DoctorDTO, DoctorId } from '@/records';
import type { Pages } from '@/store/usePages';
import { DoctorCard } from '../components/DoctorCard';
import { DoctorCardSkeleton } from '../components/DoctorCardSkeleton';

interface DoctorsListingProps {
  navigation: Navigation;
  state: {
    isLoggedIn: boolean;
    search: string;
    /** A name or a filter keeps doctors out. */
    narrowed: boolean;
    pages: Pages<DoctorDTO>;
    waitingDoctorId?: DoctorId;
  };
  actions: {
    handleSearchDebounce: (text: string) => void;
    openFilter: () => void;
    refreshPage: () => void;
    handleBookAppointment: (doctor: DoctorDTO) => void;
  };
}

export function DoctorsListing(props: DoctorsListingProps) {
  const { state, actions } = props;
  return (
    <GlobalWrapper style={styles.page}>
      <SearchStrip
        value={state.search}
        onChangeText={actions.handleSearchDebounce}
        placeholder={t('AppointmentsScreen:searchByDoctor')}
        rightIcon={<Icon name="filter" size={25} />}
        text={t('doctorFilter:filters')}
        onIconPress={actions.openFilter}
      />
      {state.isLoggedIn && <StepProgress step={2} />}
      <Doctors {...props} />
    </GlobalWrapper>
  );
}

function Doctors({ navigation, state: { pages, narrowed, waitingDoctorId }, actions }: DoctorsListingProps) {
  const nobody = (
    <NoDataFound
      noDataImage
      content={t('Doctors:noDoctorAvailable')}
      onRefresh={actions.refreshPage}
      button
      buttonText={t(narrowed ? 'doctorProfile:clearAll' : 'BookAppointment:searchSpeciality')}
      onPress={narrowed ? actions.refreshPage : () => navigation.navigate('Specialities')}
    />
  );
  return (
    <PagedList
      pages={pages}
      skeleton={pages.loading ? <DoctorCardSkeleton /> : null}
      empty={nobody}
      extraData={waitingDoctorId}
      keyExtractor={(doctor) => String(doctor.id)}
      renderItem={({ item }) => (
        <DoctorCard
          item={item}
          navigation={navigation}
          handleBookAppointment={actions.handleBookAppointment}
          busy={item.id === waitingDoctorId}
        />
      )}
      refresh={actions.refreshPage}
      // Three cards fill a screen; three screens on either side stay drawn.
      initialNumToRender={4}
      windowSize={7}
    />
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingTop: 0, paddingBottom: 0 },
});
