/*
 * Supplies the speciality list with its data and decides where a pressed tile leads. The search
 * text lives here as local state, so it is lost when the screen unmounts. The specialities come
 * from the store through `useRead` and go down whole, to be filtered below.
 */
import { useState } from 'react';
import { TourProvider } from '@/components/Tour';
import { useScreenView } from '@/components/useScreenView';
import { useMedicalSupport } from '@/features/chat/shared/useMedicalSupport';
import { specialitiesWithCount } from '@/features/profiles/state/doctorSpeciality';
import type { ScreenProps } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { useRead } from '@/store/useRead';
import { isMentalHealth } from '../rules/shownSpecialities';
import { Specialities } from '../shared/Specialities';

export function SpecialitiesScreen({ navigation }: ScreenProps<'Specialities'>) {
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  // The whole `Reading` is passed on, since the view also needs its `reload`.
  const specialities = useRead(specialitiesWithCount, (state) => state.DoctorSpecialityReducer, undefined);
  const [search, setSearch] = useState('');
  const support = useMedicalSupport();
  useScreenView('Book Appointment Specialities');

  return (
    <TourProvider>
      <Specialities
        state={{ isLoggedIn, search, specialities, medicalSupportLoader: support.busy }}
        actions={{
          handleSearch: setSearch,
          // A guest has no account from which to write to medical support.
          getMedicalSupport: isLoggedIn ? support.open : undefined,
          // The branch goes by the name, not the id. Both routes get the same id and name, but
          // mental health passes through its own screen before any doctors are listed.
          handleSpecialityPress: (specialityId, specialityName) =>
            isMentalHealth(specialityName)
              ? navigation.navigate('MentalHealthScreen', { specialityId, specialityName })
              : navigation.navigate('DoctorsListing', { specialityId, specialityName, headerShown: true }),
        }}
      />
    </TourProvider>
  );
}
