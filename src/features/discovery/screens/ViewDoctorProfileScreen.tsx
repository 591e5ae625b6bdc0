import { NoDataFound } from '@/components/NoDataFound';
import { useScreenView } from '@/components/useScreenView';
import { convertToUTC, getCurrentDateTimeUTC } from '@/foundation/format/dates';
import { getEndOfMonthDateTime } from '@/foundation/format/DateUtils';
import type { ScreenProps } from '@/foundation/routes';
import { notYet, useRead } from '@/store/useRead';
import { doctorPage } from '../state/doctorPage';
import { ViewDoctorProfile } from './ViewDoctorProfile';

const restOfMonth = () => ({
  start: getCurrentDateTimeUTC(),
  end: convertToUTC(getEndOfMonthDateTime(new Date())),
});

export function ViewDoctorProfileScreen({ route }: ScreenProps<'ViewDoctorProfile'>) {
  const { profile, clinic, isRefer } = route.params ?? {};
  const doctorId = profile?.id || Number(route.params?.doctorId);
  const { data, loading, failed, reload } = useRead(
    doctorPage,
    (state) => state.FetchDoctorDataForPatientReducer,
    doctorId ? { doctorId, ...restOfMonth() } : notYet,
    { when: 'focused' },
  );
  useScreenView('Doctor Details');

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
