/*
 * Finds which doctor the route means, reads that doctor's page for the rest of the month, and
 * falls back to the record in the route until the read answers.
 */
import { NoDataFound } from '@/components/NoDataFound';
import { useScreenView } from '@/components/useScreenView';
import { useNow } from '@/foundation/clock';
import { convertToUTC } from '@/foundation/format/dates';
import { getEndOfMonthDateTime } from '@/foundation/format/DateUtils';
import type { ScreenProps } from '@/foundation/routes';
import { notYet, useRead } from '@/store/useRead';
import { doctorPage } from '../state/doctorPage';
import { ViewDoctorProfile } from './ViewDoctorProfile';

const restOfMonth = (now: Date) => ({
  start: convertToUTC(now),
  end: convertToUTC(getEndOfMonthDateTime(now)),
});

export function ViewDoctorProfileScreen({ route }: ScreenProps<'ViewDoctorProfile'>) {
  const { profile, clinic, isRefer } = route.params ?? {};
  // The id of a passed record wins. Otherwise `doctorId` is converted: '12' gives 12, while an
  // absent or non-numeric one gives NaN, which is falsy and counts as no doctor.
  const doctorId = profile?.id || Number(route.params?.doctorId);
  const now = new Date(useNow());
  const { data, loading, failed, reload } = useRead(
    doctorPage,
    (state) => state.FetchDoctorDataForPatientReducer,
    doctorId ? { doctorId, ...restOfMonth(now) } : notYet,
    { when: 'focused' },
  );
  useScreenView('Doctor Details');

  // This return must stay below the hooks, which have to run on every render. `notYet` covers the
  // read in that case.
  if (!doctorId) return <NoDataFound noDataImage />;
  return (
    <ViewDoctorProfile
      state={{
        profile: data?.profile ?? profile,
        reviews: data?.reviews,
        failed,
        showModes: !clinic && !isRefer,
      }}
      fetchDoctorProfileLoading={loading}
      actions={{ retry: reload }}
    />
  );
}
