import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SpecialitySkeleton } from '@/components/CardSkeletons/SpecialitySkeleton';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { SearchStrip } from '@/components/SearchStrip';
import { StepProgress } from '@/components/StepProgress';
import { SpecialityGrid, type CountedSpeciality } from '@/features/discovery/shared/SpecialityGrid';
import { searchable } from '@/foundation/format/searchable';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import type { SpecialityId } from '@/records';
import type { Reading } from '@/store/useRead';
import { NoDoctorAvailable } from '../components/NoDoctorAvailable';
import { RejoinOffer } from '../shared/RejoinOffer';

interface InstantSpecialitiesProps {
  state: { search: string; specialities: Pick<Reading<CountedSpeciality[]>, 'data' | 'failed' | 'reload'> };
  actions: {
    handleSearch: (text: string) => void;
    handleSpecialityPress: (specialityId: SpecialityId, specialityName: string) => void;
  };
}

const countText = (numOfDoctors: number) => `${t('DoctorInstantScreen:noOfDoctor').trim()} ${numOfDoctors}`;

export function InstantSpecialities({ state, actions }: InstantSpecialitiesProps) {
  const { search, specialities } = state;
  const navigation = useNavigation<Navigation>();
  const isFound = ({ specialityName }: CountedSpeciality) =>
    searchable(specialityName).includes(searchable(search));
  return (
    <GlobalWrapper style={styles.page}>
      {specialities.data?.length !== 0 && (
        <SearchStrip
          value={search}
          onChangeText={actions.handleSearch}
          placeholder={t('BookAppointment:searchSpeciality')}
          rightIcon={<Icon name="help" />}
          rightText={t('BookAppointment:doctorAssistant')}
          onIconPress={() => navigation.navigate('Help')}
        />
      )}
      <StepProgress step={1} />
      <RejoinOffer />
      <Loaded
        read={specialities}
        skeleton={<SpecialitySkeleton />}
        empty={<NoDoctorAvailable onRefresh={specialities.reload} />}
      >
        {(online) => (
          <SpecialityGrid
            shown={online.filter(isFound)}
            countText={countText}
            refresh={specialities.reload}
            clearSearch={() => actions.handleSearch('')}
            onPress={actions.handleSpecialityPress}
          />
        )}
      </Loaded>
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingBottom: 0 },
});
