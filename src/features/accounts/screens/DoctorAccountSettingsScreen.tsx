import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import {
  doctorPersonalProfileUpdateAction,
  doctorPersonalProfileUpdateUpdateSuccessOrErrorToggleAction,
  fetchDoctorProfileAction,
} from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import { useAccountSettings } from '../hooks/useAccountSettings';
import { AccountSettings } from './AccountSettings';

export function DoctorAccountSettingsScreen({ navigation }: ScreenProps<'AccountSettings'>) {
  const { doctorProfile, isLoading } = useAppSelector((state) => state.DoctorProfileReducer);
  const update = useAppSelector((state) => state.UpdateDoctorPersonalProfileReducer);
  const form = useAccountSettings({
    profile: doctorProfile,
    loading: isLoading,
    fetchAction: fetchDoctorProfileAction,
    update: {
      isLoading: update.isLoadingUpdateProfile,
      success: update.successUpdatingProfile,
      error: update.doctorPersonalProfileUpdateErrorStatus,
      failure: update.doctorPersonalProfileUpdateError,
    },
    updateAction: doctorPersonalProfileUpdateAction,
    toggleAction: doctorPersonalProfileUpdateUpdateSuccessOrErrorToggleAction,
  });

  return (
    <GlobalWrapper scroll>
      <AccountSettings {...form} navigation={navigation} />
    </GlobalWrapper>
  );
}
