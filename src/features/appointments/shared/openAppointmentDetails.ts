import type { Navigation } from '@/foundation/routes';
import type { AppointmentId } from '@/records';

/** From any tab, with the list and the home page below it to go back to. */
export const openAppointmentDetails = (
  navigation: Pick<Navigation, 'navigate'>,
  appointmentId: AppointmentId,
) =>
  navigation.navigate('Home', {
    screen: 'Appointments',
    initial: false,
    params: { screen: 'AppointmentDetails', initial: false, params: { appointmentId } },
  });
