/*
 * Joins the clinic list to its data: useNarrowing supplies the applied criteria, usePages reads
 * the directory with them, and SearchByClinic draws the result. A clinic can be opened as a
 * profile over the list or lead on to its doctors, and both are logged. Which profile is open is
 * known only to this screen.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/foundation/routes';
import { logEvent } from '@/platform/analytics';
import type { Clinic } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { usePages } from '@/store/usePages';
import { useNarrowing } from '../hooks/useNarrowing';
import { clinicDirectory } from '../state/clinicDirectory';
import { SearchByClinic } from './SearchByClinic';

/**
 * The analytics and the route get a text even if the clinic has no name.
 */
const idAndName = ({ id, name }: Clinic) => ({ id, name: name ?? '' });

export function SearchByClinicScreen({ navigation }: ScreenProps<'SearchByClinic'>) {
  const dispatch = useDispatch();
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  const [profile, setProfile] = useState<Clinic | null>(null);
  const narrowing = useNarrowing();
  const { criteria } = narrowing.state;
  // A new criteria record asks again even if name and city are the same. Gender and rating do not
  // go into this query.
  const pages = usePages(
    clinicDirectory,
    (state) => state.GetAllClinicsReducer,
    { clinicName: criteria.name, city: criteria.city },
    { againAt: criteria },
  );
  // Does nothing at the start: the reset is the cleanup, for when the screen goes away.
  useEffect(() => () => void dispatch(clinicDirectory.reset()), [dispatch]);

  function viewDetails(clinic: Clinic) {
    setProfile(clinic);
    logEvent('clinic_view', idAndName(clinic));
  }

  function handleCardPress(clinic: Clinic) {
    const { id, name } = idAndName(clinic);
    const { subscriptionType } = clinic;
    navigation.navigate('SearchByDoctor', {
      type: 'clinic',
      clinicId: id,
      clinicName: name,
      subscriptionType,
    });
    logEvent('clinic_click', { id, name });
  }

  return (
    <SearchByClinic
      state={{
        ...narrowing.state,
        isLoggedIn,
        pages: narrowing.covered(pages),
        SelectedProfile: profile,
      }}
      actions={{ ...narrowing.actions, viewDetails, handleCardPress, onBack: () => setProfile(null) }}
    />
  );
}
