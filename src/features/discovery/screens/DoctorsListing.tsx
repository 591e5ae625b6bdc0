import { StyleSheet, View } from 'react-native';
import { Error } from '@/components/Error';
import { FlatListPagination } from '@/components/FlatListPagination';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/Loading';
import { NoDataFound } from '@/components/NoDataFound';
import { RetryRow } from '@/components/RetryRow';
import { StepProgress } from '@/components/StepProgress';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import type { DoctorDTO, DoctorId } from '@/records';
import { DoctorCard } from '../components/DoctorCard';
import { DoctorCardSkeleton } from '../components/DoctorCardSkeleton';
import { SearchStrip } from '../components/SearchStrip';

interface DoctorsListingProps {
  navigation: Navigation;
  state: {
    isLoggedIn: boolean;
    search: string;
    /** A name or a filter keeps doctors out. */
    narrowed: boolean;
    /** Null until a first page has come. */
    allDoctors: DoctorDTO[] | null;
    loading: boolean;
    failed: boolean;
    waitingDoctorId?: DoctorId;
  };
  actions: {
    handleSearchDebounce: (text: string) => void;
    openFilter: () => void;
    refreshPage: () => void;
    /** Asks for the next page, or again for the one that failed. */
    onEndReached: () => void;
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

function Doctors({ navigation, state, actions }: DoctorsListingProps) {
  const { allDoctors, loading, failed, narrowed, waitingDoctorId } = state;

  if (!allDoctors) {
    if (failed) return <Error onRefresh={actions.onEndReached} />;
    return loading ? <DoctorCardSkeleton /> : null;
  }
  if (allDoctors.length === 0) {
    return (
      <NoDataFound
        noDataImage
        content={t('Doctors:noDoctorAvailable')}
        onRefresh={actions.refreshPage}
        button
        buttonText={t(narrowed ? 'doctorProfile:clearAll' : 'BookAppointment:searchSpeciality')}
        onPress={narrowed ? actions.refreshPage : () => navigation.navigate('Specialities')}
      />
    );
  }
  return (
    <FlatListPagination
      role="list"
      data={allDoctors}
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
      // A page that failed waits for the retry, or a dead network would be asked without end.
      onEndReached={failed ? undefined : actions.onEndReached}
      onEndReachedThreshold={1.5}
      ListFooterComponent={
        <View style={styles.footer}>
          {failed && <RetryRow onRetry={actions.onEndReached} />}
          {loading && <Loading size="small" />}
        </View>
      }
      // Three cards fill a screen; three screens on either side stay drawn.
      initialNumToRender={4}
      windowSize={7}
    />
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingTop: 0, paddingBottom: 0 },
  footer: { minHeight: SIZES.BASE * 3, marginBottom: SIZES.BASE * 2 },
});
