import { useState } from 'react';
import { allSpecialities } from '@/features/profiles/state/doctorSpeciality';
import type { ScreenProps } from '@/foundation/routes';
import { useRead } from '@/store/useRead';
import { onlineSpecialities } from '../rules/onlineSpecialities';
import { pusherSpecialty } from '../state/pusherSpecialty';
import { InstantSpecialities } from './InstantSpecialities';

export function SpecialitiesInstantScreen({ navigation }: ScreenProps<'SpecialitiesInstant'>) {
  const [search, setSearch] = useState('');
  const counts = useRead(pusherSpecialty, (state) => state.PusherSpecialtyReducer, undefined, {
    when: 'focused',
  });
  const catalogue = useRead(allSpecialities, (state) => state.DoctorSpecialityReducer, undefined, {
    when: 'missing',
  });

  function refreshPage() {
    counts.reload();
    if (catalogue.failed) catalogue.reload();
  }

  return (
    <InstantSpecialities
      state={{
        search,
        specialities: {
          data: counts.data && catalogue.data && onlineSpecialities(counts.data, catalogue.data),
          failed: counts.failed || catalogue.failed,
          reload: refreshPage,
        },
      }}
      actions={{
        handleSearch: setSearch,
        handleSpecialityPress: (specialityId, specialityName) =>
          navigation.navigate('DoctorsListingInstantAppointment', { specialityId, specialityName }),
      }}
    />
  );
}
