import { useState } from 'react';
import { useScreenView } from '@/components/useScreenView';
import type { ScreenProps } from '@/foundation/routes';
import { useLocationAndRate } from '@/store/useLocationAndRate';
import { useRead } from '@/store/useRead';
import { NO_FILTERS } from '../rules/instantDoctors';
import { pusherDoctor } from '../state/pusherDoctor';
import { DoctorInstantListing } from './DoctorInstantListing';

export function DoctorsListingInstantAppointmentScreen({
  navigation,
  route,
}: ScreenProps<'DoctorsListingInstantAppointment'>) {
  const { specialityId } = route.params;
  const [filters, setFilters] = useState(NO_FILTERS);
  const [showFilterModal, setShowFilterModal] = useState(false);
  const online = useRead(pusherDoctor, (state) => state.PusherDoctorReducer, undefined, { when: 'focused' });
  useLocationAndRate();
  useScreenView('Instant Appointment');

  const ofSpeciality = online.data?.filter(
    ({ specialty_id, doctorDTO }) => specialty_id === specialityId && !!doctorDTO,
  );
  return (
    <DoctorInstantListing
      state={{ doctors: { ...online, data: ofSpeciality ?? null }, filters, showFilterModal }}
      actions={{
        setFilters,
        setShowFilterModal,
        handleBookAppointment: (doctorSelected) =>
          navigation.navigate('BookInstantAppointment', { doctorSelected }),
      }}
    />
  );
}
