import { StyleSheet, View } from 'react-native';
import { SpecialitySkeleton } from '@/components/CardSkeletons/SpecialitySkeleton';
import { FlatListPagination } from '@/components/FlatListPagination';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { NoDataFound } from '@/components/NoDataFound';
import { SearchStrip } from '@/components/SearchStrip';
import { StepProgress } from '@/components/StepProgress';
import { TourStep, useTourOnce } from '@/components/Tour';
import { t, type TranslationKey } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { SpecialityId, SpecialityWithDoctorCount } from '@/records';
import type { Reading } from '@/store/useRead';
import { SpecialityTile } from '../components/SpecialityTile';
import { shownSpecialities } from '../shownSpecialities';

interface SpecialitiesProps {
  state: {
    isLoggedIn: boolean;
    search: string;
    medicalSupportLoader?: boolean;
    /** The specialities of clinics, which show no number of doctors. */
    clinicSpeciality?: boolean;
    specialities: Reading<SpecialityWithDoctorCount[]>;
  };
  actions: {
    handleSearch: (text: string) => void;
    /** Without it there is no Doctor Assistant. */
    getMedicalSupport?: () => void;
    handleSpecialityPress: (specialityId: SpecialityId, specialityName: string) => void;
  };
}

export function Specialities({ state, actions }: SpecialitiesProps) {
  useTourOnce('OnlineSpecialitiesOverlay');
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
      <Loaded
        read={state.specialities}
        skeleton={<SpecialitySkeleton />}
        empty={<NoneFound action="Generic:refresh" onPress={state.specialities.reload} />}
      >
        {(all) => <Grid shown={shownSpecialities(all, state.search)} state={state} actions={actions} />}
      </Loaded>
    </GlobalWrapper>
  );
}

const NoneFound = ({ action, onPress }: { action: TranslationKey; onPress: () => void }) => (
  <NoDataFound
    noDataImage
    content={t('registerScreen:specialtyNotFound')}
    button
    buttonText={t(action)}
    onPress={onPress}
  />
);

function Grid({ shown, state, actions }: SpecialitiesProps & { shown: SpecialityWithDoctorCount[] }) {
  if (shown.length === 0)
    return <NoneFound action="doctorProfile:clearAll" onPress={() => actions.handleSearch('')} />;
  return (
    <FlatListPagination
      data={shown}
      numColumns={2}
      keyExtractor={(speciality) => String(speciality.specialityId)}
      renderItem={({ item }) => (
        <View style={styles.cell}>
          <SpecialityTile
            speciality={item}
            disabled={state.medicalSupportLoader}
            withCount={!state.clinicSpeciality}
            onPress={() => actions.handleSpecialityPress(item.specialityId, item.specialityName)}
          />
        </View>
      )}
      refresh={state.specialities.reload}
      columnWrapperStyle={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingTop: 0, paddingBottom: 0 },
  top: { gap: SIZES.BASE },
  row: { justifyContent: 'space-between', marginBottom: 10 },
  // Not a share of the row, or a tile that is alone in its row would take both columns.
  cell: { width: '48.5%' },
});
