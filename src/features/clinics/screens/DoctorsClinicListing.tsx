/*
 * Draws the second step of a booking: a list of doctors with a search head above it and a filter
 * panel that can cover the page. It holds no state of its own: what is shown comes in as state,
 * and searches, choices and bookings go out through actions. The head, the panel and the empty
 * page get the same narrowing, so they agree.
 */
import { StyleSheet } from 'react-native';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { PagedList } from '@/components/PagedList';
import { PanelOverPage } from '@/components/PanelOverPage';
import { StepProgress } from '@/components/StepProgress';
import { DoctorCardSkeleton } from '@/features/discovery/shared/DoctorCardSkeleton';
import { DoctorFilter } from '@/features/discovery/shared/DoctorFilter';
import { t } from '@/foundation/i18n';
import type { Navigation, RouteParams } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import type { DoctorDTO } from '@/records';
import type { Pages } from '@/store/usePages';
import { DoctorClinicCard } from '../components/DoctorClinicCard';
import { NothingFound } from '../components/NothingFound';
import { SearchHead } from '../components/SearchHead';
import type { Narrowing } from '../hooks/useNarrowing';

interface DoctorsClinicListingProps {
  navigation: Navigation;
  state: Narrowing['state'] &
    Pick<RouteParams['SearchByDoctor'], 'type' | 'clinicId' | 'specialityId'> & {
      pages: Pages<DoctorDTO>;
    };
  actions: Narrowing['actions'] & { handleBookAppointment: (doctor: DoctorDTO) => void };
}

export function DoctorsClinicListing({ navigation, state, actions }: DoctorsClinicListingProps) {
  const { type, clinicId, criteria } = state;
  // Building this element costs little: React mounts the panel only when it is placed below, while
  // showFilter is true.
  const filterPanel = (
    <DoctorFilter
      clinicSearchByDoctor
      screenType={type}
      doctorsbyspeciality={!!state.specialityId}
      state={state}
      actions={actions}
      onCancel={actions.onCancel}
    />
  );
  // Both ways of closing the panel use onCancel, which keeps the choices made in it. A listing of
  // one clinic offers no cities in its head. The cards get the applied city, not the one chosen in
  // the panel, because the doctors were read with the applied one.
  return (
    <PanelOverPage
      panel={state.showFilter && filterPanel}
      title={t('doctorFilter:filters')}
      onClose={actions.onCancel}
    >
      <GlobalWrapper style={styles.page}>
        <SearchHead
          state={state}
          actions={actions}
          placeholder={t('AppointmentsScreen:searchByDoctor')}
          withCities={type !== 'clinic'}
        />
        <StepProgress step={2} />
        <PagedList
          pages={state.pages}
          skeleton={<DoctorCardSkeleton />}
          empty={<NothingFound state={state} actions={actions} content={t('Doctors:noDoctorAvailable')} />}
          keyExtractor={(doctor) => String(doctor.id)}
          renderItem={({ item }) => (
            <DoctorClinicCard
              item={item}
              navigation={navigation}
              clinicId={clinicId}
              city={criteria.city}
              handleBookAppointment={actions.handleBookAppointment}
            />
          )}
          refresh={actions.refreshPage}
          initialNumToRender={4}
          windowSize={7}
        />
      </GlobalWrapper>
    </PanelOverPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingBottom: 0 },
});
