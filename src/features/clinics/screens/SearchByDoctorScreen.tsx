/*
 * Lists the doctors of a clinic or a speciality and starts a booking with one of them. The outer
 * screen turns the route into a key, and Listing holds the narrowing, so a new key throws the old
 * search away. The criteria go to the read of the doctors, and the applied city also decides which
 * clinics a booking offers.
 */
import { useCallback } from 'react';
import { now } from '@/foundation/clock';
import { fullName } from '@/foundation/format/fullName';
import type { ScreenProps } from '@/foundation/routes';
import { logEvent } from '@/platform/analytics';
import type { DoctorDTO } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocationAndRate } from '@/store/useLocationAndRate';
import { useClinicDoctors } from '../hooks/useClinicDoctors';
import { useNarrowing } from '../hooks/useNarrowing';
import { freeClinics } from '../state/freeClinics';
import { DoctorsClinicListing } from './DoctorsClinicListing';

type Props = ScreenProps<'SearchByDoctor'>;

/** If the route of an open listing gets another clinic or speciality, the listing starts afresh. */
export function SearchByDoctorScreen(props: Props) {
  const { clinicId, specialityId } = props.route.params;
  useLocationAndRate();
  return <Listing key={`${clinicId} ${specialityId}`} {...props} />;
}

function Listing({ navigation, route }: Props) {
  const { type, clinicId, specialityId } = route.params;
  const narrowing = useNarrowing();
  const { criteria } = narrowing.state;
  // Taken out as text, because the criteria record is new at each Apply and would renew
  // handleBookAppointment even for the same city.
  const { city } = criteria;
  const pages = narrowing.covered(useClinicDoctors({ clinicId, specialityId }, criteria));

  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  // The function stays the same while nothing changes, so that the cards of a long list are not drawn again.
  const handleBookAppointment = useCallback(
    (profile: DoctorDTO) => {
      // A guest is sent to the account page, and nothing is logged.
      if (!isLoggedIn) return navigation.navigate('Account');
      logEvent('doctor_click', { id: profile.id, name: fullName(profile) });
      // The clock is read at the press, so a listing left open does not go by an old time.
      const recentAvailabilities = freeClinics(profile, { clinicId, city }, now());
      navigation.navigate('BookClinicAppointment', { profile, recentAvailabilities, clinicId });
    },
    [isLoggedIn, navigation, clinicId, city],
  );

  return (
    <DoctorsClinicListing
      navigation={navigation}
      state={{ ...narrowing.state, type, clinicId, specialityId, pages }}
      actions={{ ...narrowing.actions, handleBookAppointment }}
    />
  );
}
