import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { TourProvider } from '@/components/Tour';
import { useScreenView } from '@/components/useScreenView';
import type { ScreenProps } from '@/foundation/routes';
import { fetchAllSpecialitiesWithDoctorCount } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import { shownSpecialities } from '../shownSpecialities';
import { Specialities } from './Specialities';

export function SpecialitiesScreen({ navigation }: ScreenProps<'Specialities'>) {
  const dispatch = useDispatch();
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  const held = useAppSelector((state) => state.DoctorSpecialityReducer);
  const [search, setSearch] = useState('');
  useScreenView('Book Appointment Specialities');

  useEffect(() => {
    dispatch(fetchAllSpecialitiesWithDoctorCount());
  }, [dispatch]);

  return (
    <TourProvider>
      <Specialities
        state={{
          isLoggedIn,
          search,
          specialitiesList: shownSpecialities(held.allSpecialitiesWithCount, search),
          hasAnswer: held.allSpecialitiesWithCount.length > 0,
          loading: held.isLoading || held.fetchFirstTimeDoctorCount,
          failed: held.error,
        }}
        actions={{
          handleSearch: setSearch,
          refreshPage: () => dispatch(fetchAllSpecialitiesWithDoctorCount()),
          handleSpecialityPress: (specialityId, specialityName) =>
            navigation.navigate('DoctorsListing', { specialityId, specialityName, headerShown: true }),
        }}
      />
    </TourProvider>
  );
}
