import type { Navigation } from '@/foundation/routes';
import type { AppointmentId } from '@/records';

/** Opens the details from any tab. Back leads to the home page. */
export const openAppointmentDetails = (
  navigation: Pick<Navigation, 'navigate'>,
  appointmentId: AppointmentId,
) =>
  navigation.navigate('Home', {
    screen: 'Appointments',
    initial: false,
    params: { screen: 'AppointmentDetails', params: { appointmentId } },
  });
