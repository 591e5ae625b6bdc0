/*
 * Lets the user pick a clinic speciality and go on to its doctors. The specialities are read
 * through the store, while the search text lives in this screen. Both go down to Specialities,
 * which hands typed text and presses back.
 */
import { useState } from 'react';
import { TourProvider } from '@/components/Tour';
import { Specialities } from '@/features/discovery/shared/Specialities';
import type { ScreenProps } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { useRead } from '@/store/useRead';
import { clinicSpecialities } from '../state/clinicSpecialities';

export function ClinicSpecialityScreen({ navigation }: ScreenProps<'ClinicSpeciality'>) {
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  const specialities = useRead(
    clinicSpecialities,
    (state) => state.GetAllClinicSpecialitiesReducer,
    undefined,
    {
      when: 'missing',
    },
  );
  const [search, setSearch] = useState('');

  return (
    <TourProvider>
      <Specialities
        state={{ isLoggedIn, search, specialities, clinicSpeciality: true }}
        actions={{
          handleSearch: setSearch,
          // The speciality travels in the route, where the listing takes the id to choose its
          // doctors.
          handleSpecialityPress: (specialityId, specialityName) =>
            navigation.navigate('SearchByDoctor', { type: 'specialityClinic', specialityId, specialityName }),
        }}
      />
    </TourProvider>
  );
}
