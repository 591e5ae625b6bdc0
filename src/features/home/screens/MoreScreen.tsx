import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import { MorePatient } from '../components/MoreMenu';
import { useSignOut } from '../hooks/useSignOut';
import { openPrivacyPolicy, shareApp } from '../rules/menuActions';

export function MoreScreen({ navigation }: ScreenProps<'Menu'>) {
  const signOut = useSignOut();
  return (
    <GlobalWrapper scroll>
      <MorePatient
        navigation={navigation}
        navigateToBrowser={openPrivacyPolicy}
        onShare={() => shareApp('Patient')}
        callLogoutActions={signOut}
      />
    </GlobalWrapper>
  );
}
