import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import {
  fetchPatientProfileAction,
  patientProfileUpdateAction,
  patientProfileUpdateSuccessOrErrorToggleAction,
} from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import { useAccountSettings } from '../hooks/useAccountSettings';
import { AccountSettings } from './AccountSettings';

export function PatientAccountSettingsScreen({ navigation }: ScreenProps<'AccountSettings'>) {
  const { patientProfile, isLoading } = useAppSelector((state) => state.PatientProfileReducer);
  const update = useAppSelector((state) => state.UpdatePatientProfileReducer);
  const form = useAccountSettings({
    profile: patientProfile,
    loading: isLoading,
    fetchAction: fetchPatientProfileAction,
    update: { ...update, failure: update.patientProfileUpdateError },
    updateAction: patientProfileUpdateAction,
    toggleAction: patientProfileUpdateSuccessOrErrorToggleAction,
  });

  return (
    <GlobalWrapper scroll>
      <AccountSettings {...form} navigation={navigation} />
    </GlobalWrapper>
  );
}
