import { useDispatch } from 'react-redux';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import { deviceStorage, type StorageKey } from '@/foundation/storage/deviceStorage';
import { logoutUser } from '@/store/actions';
import { MoreDoctor } from '../components/MoreMenu';
import { openPrivacyPolicy, shareApp } from '../menuActions';

/** What the doctor's instant room keeps, its current patient included. */
const ROOM_KEYS: StorageKey[] = [
  'isSubbed',
  'encounterJoined',
  'InstantAppointmentAvailability',
  'channelAlreadyExist',
  'channelUserAppointment',
];

export function MoreDoctorScreen({ navigation }: ScreenProps<'Menu'>) {
  const dispatch = useDispatch();

  function callLogoutActions() {
    dispatch(logoutUser('ROLE_DOCTOR'));
    void Promise.allSettled(ROOM_KEYS.map(deviceStorage.remove));
  }

  return (
    <GlobalWrapper scroll>
      <MoreDoctor
        navigation={navigation}
        navigateToBrowser={openPrivacyPolicy}
        onShare={() => shareApp('Doctor')}
        callLogoutActions={callLogoutActions}
      />
    </GlobalWrapper>
  );
}
