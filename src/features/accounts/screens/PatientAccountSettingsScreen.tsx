import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import { useAccountSettings } from '../hooks/useAccountSettings';
import { AccountSettings } from './AccountSettings';

export function PatientAccountSettingsScreen({ navigation }: ScreenProps<'AccountSettings'>) {
  return (
    <GlobalWrapper scroll>
      <AccountSettings {...useAccountSettings()} navigation={navigation} />
    </GlobalWrapper>
  );
}
