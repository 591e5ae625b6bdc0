import type { Navigation } from '@/foundation/routes';
import type { AppointmentId } from '@/records';

/** From any tab, with the home page below it to go back to. */
export const openAppointmentDetails = (
  navigation: Pick<Navigation, 'navigate'>,
  appointmentId: AppointmentId,
) =>
  navigation.navigate('Home', {
    screen: 'Appointments',
    initial: false,
    params: { screen: 'AppointmentDetails', params: { appointmentId } },
  });
