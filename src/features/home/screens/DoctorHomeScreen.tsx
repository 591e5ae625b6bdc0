import { useState } from 'react';
import { TourProvider } from '@/components/Tour';
import { VoiceCallModal } from '@/features/voiceCalls/shared/VoiceCallModal';
import type { ScreenProps } from '@/foundation/routes';
import type { DoctorProfile } from '@/records';
import { useHome } from '../hooks/useHome';
import { DoctorHome } from './DoctorHome';

export function DoctorHomeScreen({ navigation }: ScreenProps<'Profile'>) {
  const home = useHome<DoctorProfile>('ROLE_DOCTOR', navigation);
  // So far nothing opens this dialog.
  const [isVoiceCallOpen, setIsVoiceCallOpen] = useState(false);
  const [phone, setPhone] = useState('');
  return (
    <TourProvider>
      <DoctorHome navigation={navigation} home={home} />
      <VoiceCallModal
        visible={isVoiceCallOpen}
        onHide={() => setIsVoiceCallOpen(false)}
        phone={phone}
        setPhone={setPhone}
      />
    </TourProvider>
  );
}
