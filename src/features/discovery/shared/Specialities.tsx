/*
 * Shows the specialities with a search strip above them, for doctors and for clinics alike.
 * `Loaded` takes the reading and the views for its states, and hands the full list to the function
 * inside it. That list is narrowed by `shownSpecialities` at each render, so typing needs no new
 * read. Presses, search text and the request for support all go back to the caller through
 * `actions`.
 */
import { StyleSheet } from 'react-native';
import { SpecialitySkeleton } from '@/components/CardSkeletons/SpecialitySkeleton';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { SearchStrip } from '@/components/SearchStrip';
import { StepProgress } from '@/components/StepProgress';
import { TourStep, useTourOnce } from '@/components/Tour';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { SpecialityId, SpecialityWithDoctorCount } from '@/records';
import type { Reading } from '@/store/useRead';
import { doctorCountText } from '../rules/doctorTexts';
import { shownSpecialities } from '../rules/shownSpecialities';
import { NoneFound, SpecialityGrid } from './SpecialityGrid';

interface SpecialitiesProps {
  state: {
    isLoggedIn: boolean;
    search: string;
    /**
     * While true, the help icon shows that it is loading and the tiles are disabled, so that no
     * other screen is opened in the meantime.
     */
    medicalSupportLoader?: boolean;
    /** The specialities of clinics, which show no number of doctors. */
    clinicSpeciality?: boolean;
    /**
     * Carries its own `reload`, which serves both the refresh of the grid and the button of the
     * empty notice.
     */
    specialities: Reading<SpecialityWithDoctorCount[]>;
  };
  actions: {
    handleSearch: (text: string) => void;
    /** If this is absent, there is no button for the Doctor Assistant. */
    getMedicalSupport?: () => void;
    /**
     * Gets the name as well as the id, because a caller may choose the next screen by name.
     */
    handleSpecialityPress: (specialityId: SpecialityId, specialityName: string) => void;
  };
}

export function Specialities({ state, actions }: SpecialitiesProps) {
  useTourOnce('OnlineSpecialitiesOverlay');
  // `filterBtn` follows from `getMedicalSupport`, so leaving that action out is enough to remove
  // the button; the icon and text props can stay.
  const search = (
    <SearchStrip
      value={state.search}
      onChangeText={actions.handleSearch}
      placeholder={t('BookAppointment:searchSpeciality')}
      filterBtn={!!actions.getMedicalSupport}
      rightIcon={<Icon name="help" />}
      rightText={t('BookAppointment:doctorAssistant')}
      rightIconLoading={state.medicalSupportLoader}
      onIconPress={actions.getMedicalSupport}
    />
  );
  // There are two empty notices. The one given to `Loaded` is for a reading with no specialities
  // and offers to read again. The one inside `SpecialityGrid` appears when the search matches
  // none, and offers to clear the text.
  return (
    <GlobalWrapper style={styles.page}>
      {state.isLoggedIn ? (
        <>
          <TourStep name="Search" order={1} text={t('Overlays:searchSpeciality')}>
            {search}
          </TourStep>
          <StepProgress step={1} />
        </>
      ) : (
        search
      )}
      <Loaded
        read={state.specialities}
        skeleton={<SpecialitySkeleton />}
        empty={<NoneFound action="Generic:refresh" onPress={state.specialities.reload} />}
      >
        {(all) => (
          <SpecialityGrid
            shown={shownSpecialities(all, state.search)}
            countText={state.clinicSpeciality ? undefined : doctorCountText}
            disabled={state.medicalSupportLoader}
            refresh={state.specialities.reload}
            clearSearch={() => actions.handleSearch('')}
            onPress={actions.handleSpecialityPress}
          />
        )}
      </Loaded>
    </GlobalWrapper>
  );
}

/**
 * The bottom padding is dropped so that the grid can scroll to the lower edge of the page.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingBottom: 0 },
});
