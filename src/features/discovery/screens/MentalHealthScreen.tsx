/*
 * Reads the secondary specialities of the speciality in the route, and hands them to
 * `MentalHealth` with the login state. That view reports what was pressed, and the two callbacks
 * here turn it into navigation: to the self-tests, or to the doctors of the chosen speciality.
 */
import { TourProvider } from '@/components/Tour';
import { secondarySpecialities } from '@/features/profiles/state/doctorSpeciality';
import type { ScreenProps } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { useRead } from '@/store/useRead';
import { MentalHealth } from './MentalHealth';

export function MentalHealthScreen({ navigation, route }: ScreenProps<'MentalHealthScreen'>) {
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  // The id comes from the route, so the caller must pass `specialityId`.
  const specialities = useRead(secondarySpecialities, (state) => state.DoctorSpecialityReducer, {
    id: route.params.specialityId,
  });
  return (
    <TourProvider>
      <MentalHealth
        isLoggedIn={isLoggedIn}
        specialities={specialities}
        onQuiz={() => navigation.navigate('MentalHealthAssessmentScreen')}
        onBook={({ specialityId, specialityName }) =>
          navigation.navigate('DoctorsListing', { specialityId, specialityName, headerShown: true })
        }
      />
    </TourProvider>
  );
}
