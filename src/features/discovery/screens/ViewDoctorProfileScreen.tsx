import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { NoDataFound } from '@/components/NoDataFound';
import { useScreenView } from '@/components/useScreenView';
import { convertToUTC, getCurrentDateTimeUTC, getEndOfMonthDateTime } from '@/foundation/format/DateUtils';
import type { ScreenProps } from '@/foundation/routes';
import { fetchDoctorDataForPatientAction, resetDoctorDataForPatientAction } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import { ViewDoctorProfile } from './ViewDoctorProfile';

export function ViewDoctorProfileScreen({ route }: ScreenProps<'ViewDoctorProfile'>) {
  const { profile, clinic, isRefer } = route.params ?? {};
  const doctorId = profile?.id || Number(route.params?.doctorId);
  const dispatch = useDispatch();
  const { doctorData, isLoading, error } = useAppSelector((state) => state.FetchDoctorDataForPatientReducer);
  useScreenView('Doctor Details');

  const load = useCallback(() => {
    if (!doctorId) return;
    const end = convertToUTC(getEndOfMonthDateTime(new Date()));
    dispatch(resetDoctorDataForPatientAction());
    dispatch(fetchDoctorDataForPatientAction({ doctorId, start: getCurrentDateTimeUTC(), end }));
  }, [dispatch, doctorId]);
  // At every focus: a doctor's page in another tab may have filled the slice meanwhile.
  useFocusEffect(load);

  if (!doctorId) return <NoDataFound noDataImage />;
  const own = doctorData?.profile.id === doctorId ? doctorData : undefined;
  return (
    <ViewDoctorProfile
      state={{
        profile: own?.profile ?? profile,
        reviews: own?.reviews,
        failed: error,
        showModes: !clinic && !isRefer,
      }}
      fetchDoctorProfileLoading={isLoading}
      actions={{ retry: load }}
    />
  );
}
