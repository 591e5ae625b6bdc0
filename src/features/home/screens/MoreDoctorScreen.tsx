import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import { MoreDoctor } from '../components/MoreMenu';
import { useSignOut } from '../hooks/useSignOut';
import { openPrivacyPolicy, shareApp } from '../rules/menuActions';

export function MoreDoctorScreen({ navigation }: ScreenProps<'Menu'>) {
  const signOut = useSignOut();

  return (
    <GlobalWrapper scroll>
      <MoreDoctor
        navigation={navigation}
        navigateToBrowser={openPrivacyPolicy}
        onShare={() => shareApp('Doctor')}
        callLogoutActions={signOut}
      />
    </GlobalWrapper>
  );
}
