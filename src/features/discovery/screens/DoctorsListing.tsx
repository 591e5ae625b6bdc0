/*
 * Draws the doctor listing from the state and actions it is given: a search strip, the paged cards
 * and, during a referral, the sheet of chosen doctors. It holds no state of its own.
 * `DoctorsListing` frames the page and passes its props whole to `Doctors`, which decides between
 * skeleton, cards and the empty notice. A referral turns the same cards from booking into
 * choosing.
 */
import { StyleSheet } from 'react-native';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Icon } from '@/components/Icon';
import { NoDataFound } from '@/components/NoDataFound';
import { PagedList } from '@/components/PagedList';
import { SearchStrip } from '@/components/SearchStrip';
import { StepProgress } from '@/components/StepProgress';
import { ReferAppointmentModal } from '@/features/appointments/shared/ReferAppointmentModal';
import type { Referral } from '@/features/appointments/shared/useReferral';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import type { DoctorDTO, DoctorId } from '@/records';
import type { Pages } from '@/store/usePages';
import { DoctorCard } from '../components/DoctorCard';
import { DoctorCardSkeleton } from '../shared/DoctorCardSkeleton';

interface DoctorsListingProps {
  navigation: Navigation;
  state: {
    isLoggedIn: boolean;
    /**
     * The text as typed, which can be ahead of the criteria that the list was read with.
     */
    search: string;
    /** A typed name or a filter keeps some doctors out of the list. */
    narrowed: boolean;
    pages: Pages<DoctorDTO>;
    /**
     * The doctor whose booking waits for the patient's profile; that card is shown as busy.
     */
    waitingDoctorId?: DoctorId;
    /** Set while a doctor refers an appointment. */
    referral?: Referral;
  };
  actions: {
    /**
     * Called at each change of the text, so the delay before a search is up to the parent.
     */
    handleSearchDebounce: (text: string) => void;
    openFilter: () => void;
    /**
     * Clears the search and the filters as well as reading again. Pulling the list down and the
     * button of the empty notice both come here.
     */
    refreshPage: () => void;
    handleBookAppointment: (doctor: DoctorDTO) => void;
  };
}

export function DoctorsListing(props: DoctorsListingProps) {
  const { state, actions } = props;
  const { referral } = state;
  // The booking step is hidden during a referral, since nobody is booking then. The referral sheet
  // waits until at least one doctor is chosen.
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
      {state.isLoggedIn && !referral && <StepProgress step={2} />}
      <Doctors {...props} />
      {!!referral?.referIds.length && (
        <ReferAppointmentModal
          data={referral.referIds}
          handleRefer={referral.handleRefer}
          handleRemoveRefer={referral.handleRemoveRefer}
          isLoadingReferAppointment={referral.isSending}
        />
      )}
    </GlobalWrapper>
  );
}

function Doctors({ navigation, state, actions }: DoctorsListingProps) {
  const { pages, narrowed, waitingDoctorId, referral } = state;
  // The button offers the way out that fits. A narrowed list can be cleared; an unnarrowed one
  // leads to the specialities. An unnarrowed list in a referral has no button, as leaving for the
  // specialities would abandon the referral.
  const nobody = (
    <NoDataFound
      noDataImage
      content={t('Doctors:noDoctorAvailable')}
      onRefresh={actions.refreshPage}
      button={narrowed || !referral}
      buttonText={t(narrowed ? 'doctorProfile:clearAll' : 'BookAppointment:searchSpeciality')}
      onPress={narrowed ? actions.refreshPage : () => navigation.navigate('Specialities')}
    />
  );
  // The cards read the referral and the waiting doctor from outside the list's data. `extraData`
  // tells the list to draw them again when these change; without it a card could keep an old busy
  // or selected look. The referral goes first, so the waiting doctor is watched when there is no
  // referral.
  return (
    <PagedList
      pages={pages}
      skeleton={pages.loading ? <DoctorCardSkeleton /> : null}
      empty={nobody}
      extraData={referral ?? waitingDoctorId}
      keyExtractor={(doctor) => String(doctor.id)}
      renderItem={({ item }) => (
        <DoctorCard
          item={item}
          navigation={navigation}
          handleBookAppointment={actions.handleBookAppointment}
          busy={item.id === waitingDoctorId || referral?.isSending}
          isRefer={!!referral}
          selected={referral?.referIds.some(({ id }) => id === item.id)}
          handleAddRefer={referral?.handleAddRefer}
          handleRemoveRefer={referral?.handleRemoveRefer}
        />
      )}
      refresh={actions.refreshPage}
      // Three cards fill a screen; three screens on either side stay drawn.
      initialNumToRender={4}
      windowSize={7}
    />
  );
}

/**
 * No padding at the bottom, so the list runs to the edge of the page.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingBottom: 0 },
});
