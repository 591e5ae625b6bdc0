/*
 * Draws a searchable grid of specialities from state that its caller owns. `Specialities` lays out
 * the search strip, the login-dependent step progress and the retry row, while `Grid` picks what
 * fills the rest: skeleton, error, empty notice or tiles. Typing goes out through `handleSearch`
 * and comes back as a new `search` and a list that is already filtered.
 */
import { StyleSheet, View } from 'react-native';
import { SpecialitySkeleton } from '@/components/CardSkeletons/SpecialitySkeleton';
import { Error } from '@/components/Error';
import { FlatListPagination } from '@/components/FlatListPagination';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { NoDataFound } from '@/components/NoDataFound';
import { RetryRow } from '@/components/RetryRow';
import { StepProgress } from '@/components/StepProgress';
import { TourStep, useTourOnce } from '@/components/Tour';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { SpecialityId, SpecialityWithDoctorCount } from '@/records';
import { SearchStrip } from '../components/SearchStrip';
import { SpecialityTile } from '../components/SpecialityTile';

interface SpecialitiesProps {
  state: {
    isLoggedIn: boolean;
    search: string;
    /** Those that match the search. */
    specialitiesList: SpecialityWithDoctorCount[];
    /** Specialities are held, perhaps from an earlier visit: they show while they are read again. */
    hasAnswer: boolean;
    loading: boolean;
    /**
     * Together with `hasAnswer` this picks the form of the failure: a retry row above the tiles
     * that are held, or a full error in place of the grid. The two never show together.
     */
    failed: boolean;
  };
  actions: {
    handleSearch: (text: string) => void;
    refreshPage: () => void;
    handleSpecialityPress: (specialityId: SpecialityId, specialityName: string) => void;
  };
}

export function Specialities({ state, actions }: SpecialitiesProps) {
  useTourOnce('OnlineSpecialitiesOverlay');
  // Built once because both layouts below use it: inside a tour step with the progress bar for a
  // logged-in user, and bare for a guest.
  const search = (
    <SearchStrip
      value={state.search}
      onChangeText={actions.handleSearch}
      placeholder={t('BookAppointment:searchSpeciality')}
      filterBtn={false}
    />
  );
  return (
    <GlobalWrapper style={styles.page}>
      {state.isLoggedIn ? (
        <TourStep name="Search" order={1} text={t('Overlays:searchSpeciality')} style={styles.top}>
          {search}
          <StepProgress step={1} />
        </TourStep>
      ) : (
        search
      )}
      {state.failed && state.hasAnswer && <RetryRow onRetry={actions.refreshPage} />}
      <Grid state={state} actions={actions} />
    </GlobalWrapper>
  );
}

/**
 * The order of the checks matters. An empty list means "not found" only after loading and failure
 * without an answer are ruled out; otherwise a first load would show the notice instead of the
 * skeleton.
 */
function Grid({ state, actions }: SpecialitiesProps) {
  if (!state.hasAnswer && state.loading) return <SpecialitySkeleton />;
  if (!state.hasAnswer && state.failed) return <Error onRefresh={actions.refreshPage} />;
  // With an answer held, the button empties the search. Without one there is nothing to search in,
  // so it reads again.
  if (state.specialitiesList.length === 0) {
    return (
      <NoDataFound
        noDataImage
        content={t('registerScreen:specialtyNotFound')}
        button
        buttonText={t(state.hasAnswer ? 'doctorProfile:clearAll' : 'Generic:refresh')}
        onPress={state.hasAnswer ? () => actions.handleSearch('') : actions.refreshPage}
      />
    );
  }
  return (
    <FlatListPagination
      data={state.specialitiesList}
      numColumns={2}
      keyExtractor={(speciality) => String(speciality.specialityId)}
      renderItem={({ item }) => (
        <View style={styles.cell}>
          <SpecialityTile
            speciality={item}
            onPress={() => actions.handleSpecialityPress(item.specialityId, item.specialityName)}
          />
        </View>
      )}
      refresh={actions.refreshPage}
      columnWrapperStyle={styles.row}
    />
  );
}

/**
 * Two cells of 48.5% take 97% of a row, and `space-between` leaves the other 3% as the gap between
 * them.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingTop: 0, paddingBottom: 0 },
  top: { gap: SIZES.BASE },
  row: { justifyContent: 'space-between', marginBottom: 10 },
  // Not a share of the row, or a tile that is alone in its row would take both columns.
  cell: { width: '48.5%' },
});
