import { TourProvider } from '@/components/Tour';
import type { ScreenProps } from '@/foundation/routes';
import type { DoctorProfile } from '@/records';
import { useHome } from '../hooks/useHome';
import { DoctorHome } from './DoctorHome';

export function DoctorHomeScreen({ navigation }: ScreenProps<'Profile'>) {
  const home = useHome<DoctorProfile>('ROLE_DOCTOR', navigation);
  return (
    <TourProvider>
      <DoctorHome navigation={navigation} home={home} />
    </TourProvider>
  );
}
