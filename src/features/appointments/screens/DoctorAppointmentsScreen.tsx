import type { ScreenProps } from '@/foundation/routes';
import { useLocationAndRate } from '@/store/useLocationAndRate';
import { DoctorAppointments } from './DoctorAppointments';

export function DoctorAppointmentsScreen({ navigation }: ScreenProps<'Appointments'>) {
  useLocationAndRate();
  return <DoctorAppointments navigation={navigation} />;
}
