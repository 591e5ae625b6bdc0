import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import { DoctorSettings } from './Settings';

export function DoctorSettingsScreen({ navigation }: ScreenProps<'Settings'>) {
  return (
    <GlobalWrapper scroll>
      <DoctorSettings navigation={navigation} />
    </GlobalWrapper>
  );
}
