import { useDispatch } from 'react-redux';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { logoutUser } from '@/features/accounts/state/sessionActions';
import type { ScreenProps } from '@/foundation/routes';
import { MoreDoctor } from '../components/MoreMenu';
import { openPrivacyPolicy, shareApp } from '../rules/menuActions';

export function MoreDoctorScreen({ navigation }: ScreenProps<'Menu'>) {
  const dispatch = useDispatch();

  return (
    <GlobalWrapper scroll>
      <MoreDoctor
        navigation={navigation}
        navigateToBrowser={openPrivacyPolicy}
        onShare={() => shareApp('Doctor')}
        callLogoutActions={() => dispatch(logoutUser('ROLE_DOCTOR'))}
      />
    </GlobalWrapper>
  );
}
