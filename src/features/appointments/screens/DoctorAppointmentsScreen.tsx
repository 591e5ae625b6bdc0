import type { ScreenProps } from '@/foundation/routes';
import { AppointmentLists } from '../components/AppointmentLists';
import { DoctorAppointmentCard } from '../components/DoctorAppointmentCard';
import {
  doctorHistoryAppointments,
  doctorTodaysAppointments,
  doctorUpcomingAppointments,
} from '../state/doctorAppointments';

const lists = {
  today: doctorTodaysAppointments,
  upcoming: doctorUpcomingAppointments,
  history: doctorHistoryAppointments,
};

export const DoctorAppointmentsScreen = ({ navigation }: ScreenProps<'Appointments'>) => (
  <AppointmentLists
    viewer="doctor"
    lists={lists}
    slice={(state) => state.DoctorAppointmentsReducer}
    renderCard={(item) => <DoctorAppointmentCard item={item} navigation={navigation} />}
  />
);
