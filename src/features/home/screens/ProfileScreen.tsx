import { TourProvider } from '@/components/Tour';
import { useMedicalSupport } from '@/features/chat/shared/useMedicalSupport';
import type { ScreenProps } from '@/foundation/routes';
import type { PatientProfile } from '@/records';
import { useBloodDonor } from '../hooks/useBloodDonor';
import { useHome } from '../hooks/useHome';
import { usePromoCodeExpiry } from '../hooks/usePromoCodeExpiry';
import { Profile } from './Profile';

export function ProfileScreen({ navigation }: ScreenProps<'Profile'>) {
  const home = useHome<PatientProfile>('ROLE_PATIENT', navigation);
  const bloodDonor = useBloodDonor();
  const medicalSupport = useMedicalSupport();
  usePromoCodeExpiry();
  return (
    <TourProvider>
      <Profile navigation={navigation} home={home} bloodDonor={bloodDonor} medicalSupport={medicalSupport} />
    </TourProvider>
  );
}
