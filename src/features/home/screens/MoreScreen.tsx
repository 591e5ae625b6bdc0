import { useDispatch } from 'react-redux';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { logoutUser } from '@/features/accounts/state/sessionActions';
import type { ScreenProps } from '@/foundation/routes';
import { MorePatient } from '../components/MoreMenu';
import { openPrivacyPolicy, shareApp } from '../rules/menuActions';

export function MoreScreen({ navigation }: ScreenProps<'Menu'>) {
  const dispatch = useDispatch();
  return (
    <GlobalWrapper scroll>
      <MorePatient
        navigation={navigation}
        navigateToBrowser={openPrivacyPolicy}
        onShare={() => shareApp('Patient')}
        callLogoutActions={() => dispatch(logoutUser('ROLE_PATIENT'))}
      />
    </GlobalWrapper>
  );
}
