import { allSpecialities } from '@/features/profiles/state/doctorSpeciality';
import type { ScreenProps } from '@/foundation/routes';
import { useRead } from '@/store/useRead';
import { AppointmentLists } from '../components/AppointmentLists';
import { PatientAppointmentCard } from '../components/PatientAppointmentCard';
import {
  patientHistoryAppointments,
  patientTodaysAppointments,
  patientUpcomingAppointments,
} from '../state/patientAppointments';

const lists = {
  today: patientTodaysAppointments,
  upcoming: patientUpcomingAppointments,
  history: patientHistoryAppointments,
};

export function PatientAppointmentsScreen({ navigation }: ScreenProps<'Appointments'>) {
  const specialities = useRead(allSpecialities, (state) => state.DoctorSpecialityReducer, undefined);
  return (
    <AppointmentLists
      viewer="patient"
      lists={lists}
      slice={(state) => state.PatientAppointmentsReducer}
      renderCard={(item) => <PatientAppointmentCard item={item} navigation={navigation} />}
      specialities={specialities}
      fromEmptyHistory={[
        'profileScreen:bookAppointment',
        () => navigation.navigate('BookAppointment', { screen: 'BookAppointmentOption' }),
      ]}
    />
  );
}
