import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import { Settings } from './Settings';

export function PatientSettingsScreen({ navigation }: ScreenProps<'Settings'>) {
  return (
    <GlobalWrapper scroll>
      <Settings navigation={navigation} />
    </GlobalWrapper>
  );
}
