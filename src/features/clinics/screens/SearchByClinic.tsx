/*
 * Draws the first step of a booking: a paged list of clinics with a search head above it and one
 * panel that can cover the page. The panel holds either the filter or the profile of a clinic.
 * State comes from the screen that uses it, and presses go back through actions: viewDetails leads
 * to a SelectedProfile, and onBack takes it away.
 */
import { StyleSheet } from 'react-native';
import { ClinicCardSkeleton } from '@/components/CardSkeletons/ClinicCardSkeleton';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { PagedList } from '@/components/PagedList';
import { PanelOverPage } from '@/components/PanelOverPage';
import { StepProgress } from '@/components/StepProgress';
import { DoctorFilter } from '@/features/discovery/shared/DoctorFilter';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { Clinic } from '@/records';
import type { Pages } from '@/store/usePages';
import { ClinicAppointmentsDetails } from '../components/ClinicAppointmentsDetails';
import { ClinicCard, type ClinicCardActions } from '../components/ClinicCard';
import { NothingFound } from '../components/NothingFound';
import { SearchHead } from '../components/SearchHead';
import type { Narrowing } from '../hooks/useNarrowing';

interface SearchByClinicProps {
  state: Narrowing['state'] & { isLoggedIn: boolean; pages: Pages<Clinic>; SelectedProfile: Clinic | null };
  actions: Narrowing['actions'] & ClinicCardActions & { onBack: () => void };
}

export function SearchByClinic({ state, actions }: SearchByClinicProps) {
  const { SelectedProfile, clinicCities } = state;
  // Until the cities are read, clinicCities is undefined and the panel is told that it has none.
  const filterPanel = (
    <DoctorFilter
      SearchByClinic
      clinicSearchByDoctor
      state={{ ...state, successClinicCities: !!clinicCities }}
      actions={actions}
      onCancel={actions.onCancel}
    />
  );
  // The filter goes before the profile, and null leaves the page uncovered. The title and onClose
  // below test showFilter too: the three must agree, or closing the filter would clear the profile
  // instead.
  const panel = state.showFilter
    ? filterPanel
    : SelectedProfile && <ClinicAppointmentsDetails data={SelectedProfile} onBack={actions.onBack} />;
  // Guests get neither the cities, which they cannot read, nor the steps. The city choice also
  // goes away if the read has failed with nothing to show.
  return (
    <PanelOverPage
      panel={panel}
      title={t(state.showFilter ? 'doctorFilter:filters' : 'AppointmentsScreen:clinicProfile')}
      onClose={state.showFilter ? actions.onCancel : actions.onBack}
    >
      <GlobalWrapper style={styles.page}>
        <SearchHead
          state={state}
          actions={actions}
          placeholder={t('AppointmentsScreen:searchByClinic')}
          withCities={state.isLoggedIn && state.hasCities}
        />
        {state.isLoggedIn && <StepProgress step={1} />}
        <PagedList
          pages={state.pages}
          skeleton={<ClinicCardSkeleton />}
          empty={<NothingFound state={state} actions={actions} content={t('Doctors:noClinicAvailable')} />}
          keyExtractor={(clinic) => String(clinic.id)}
          renderItem={({ item }) => <ClinicCard item={item} actions={actions} />}
          refresh={actions.refreshPage}
        />
      </GlobalWrapper>
    </PanelOverPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingBottom: 0 },
});
