/*
 * Draws a list of clinics with a name search, a city choice and a button on each card. The caller
 * supplies the reading and what a press does; this code narrows the list and adds the doctor's
 * profile id to the press. The buttons are disabled while a write or a read runs, just after the
 * statuses in the list have changed, and until the profile is there.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { FlatListPagination } from '@/components/FlatListPagination';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Loaded } from '@/components/Loaded';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { NoDataFound } from '@/components/NoDataFound';
import { Picker } from '@/components/Picker';
import { RetryRow } from '@/components/RetryRow';
import { SearchStrip } from '@/components/SearchStrip';
import { useJustChanged } from '@/components/useJustChanged';
import { useOwnProfile } from '@/features/profiles/shared/useOwnProfile';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { Clinic, ClinicId, DoctorId } from '@/records';
import type { Reading } from '@/store/useRead';
import { ViewClinicCard } from '../components/ViewClinicCard';
import { cityChoicesOf, filterClinics, type ClinicFilter } from '../rules/clinicFilter';
import { allLocations } from '../state/clinicCities';

interface ViewMyClinicProps {
  /**
   * The list merged from two reads has no outdated field, and nothing here needs it.
   */
  clinics: Omit<Reading<Clinic[]>, 'outdated'>;
  /** Every card offers Apply. */
  applyClinic?: boolean;
  busy: boolean;
  /** Called by a card's button: Apply, Join or Leave. */
  onPress: (clinic: Clinic, profileId: DoctorId) => void;
}

/**
 * A function, because React calls it both for the first state and at Clear all, so the text of
 * "All locations" is taken at that moment.
 */
const noFilter = (): ClinicFilter => ({ location: allLocations(), search: '' });

/** The doctor's own clinics, or those that he can apply to, narrowed on the phone by city and name. */
export function ViewMyClinic({ clinics, applyClinic, busy, onPress }: ViewMyClinicProps) {
  const profile = useOwnProfile();
  const [filter, setFilter] = useState(noFilter);
  // After a press, Leave turns into Join or the next clinic moves up: a double tap must not press that as well.
  const hasJustChanged = useJustChanged(clinics.data?.map(({ doctorStatus }) => doctorStatus).join());
  // Not cleared after the write: it counts only together with busy, so an old id shows no loading.
  const [pressed, setPressed] = useState<ClinicId>();

  // The write needs the profile's id, so without it a press does nothing.
  function press(clinic: Clinic) {
    if (!profile.data) return;
    setPressed(clinic.id);
    onPress(clinic, profile.data.id);
  }

  // The city choices come from the whole list, not the narrowed one, or choosing Tripoli would
  // leave no other city to change to. Narrowing waits for data, so that a list not yet read is not
  // taken for an empty one. The profile has a retry row of its own, because without it no card can
  // be pressed; the row stays away while the clinics have failed too.
  return (
    <GlobalWrapper style={styles.page}>
      <SearchStrip
        value={filter.search}
        placeholder={t('AppointmentsScreen:searchByClinic')}
        filterBtn={false}
        onChangeText={(search) => setFilter({ ...filter, search })}
      />
      <View style={styles.filters}>
        <Picker
          primary
          noSearch
          height={SIZES.TOUCH_TARGET}
          containerStyle={styles.city}
          list={cityChoicesOf(clinics.data ?? [])}
          selectedValue={filter.location}
          onValueChange={(location) => setFilter({ ...filter, location })}
        />
        <Button
          white
          width="38%"
          height={SIZES.TOUCH_TARGET}
          text={t('doctorProfile:clearAll')}
          onPress={() => setFilter(noFilter)}
        />
      </View>
      {!profile.data && profile.failed && !clinics.failed && <RetryRow onRetry={profile.reload} />}
      <Loaded
        read={{ ...clinics, data: clinics.data && filterClinics(clinics.data, filter) }}
        skeleton={<LoadingAnimation />}
        empty={
          <NoDataFound noDataImage content={t('Doctors:noClinicAvailable')} onRefresh={clinics.reload} />
        }
      >
        {(shown) => (
          <FlatListPagination
            role="list"
            data={shown}
            keyExtractor={({ id }) => String(id)}
            refresh={clinics.reload}
            contentContainerStyle={styles.list}
            renderItem={({ item }) => (
              <ViewClinicCard
                clinic={item}
                applyClinic={applyClinic}
                loading={busy && item.id === pressed}
                // Until the list has been read again, a card may offer what has just been done.
                disabled={busy || clinics.loading || hasJustChanged || !profile.data}
                onPress={() => press(item)}
              />
            )}
          />
        )}
      </Loaded>
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE * 0.75, paddingBottom: 0 },
  filters: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75 },
  city: { flex: 1 },
  list: { paddingBottom: SIZES.BASE * 2 },
});
