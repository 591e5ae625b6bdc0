import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/foundation/routes';
import { useWrite } from '@/store/useWrite';
import { supportChatOpening } from '../state/medicalSupport';

/** Opens a patient's chat with medical support, from any page. A toast tells of a failure. */
export function useMedicalSupport() {
  const navigation = useNavigation<Navigation>();
  const { send, busy } = useWrite(supportChatOpening, {
    onSuccess({ channelUrl }) {
      if (!navigation.isFocused()) return;
      const params = { channelUrl, isMedicalSupport: true, prevScreen: 'home' } as const;
      navigation.navigate('Home', { screen: 'MedicalSupport', params, initial: false });
    },
  });
  return { open: () => send(), busy };
}
