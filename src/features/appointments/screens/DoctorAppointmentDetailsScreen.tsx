import type { ScreenProps } from '@/foundation/routes';
import { DetailsPage } from '../components/DetailsPage';
import { DoctorAppointmentDetails } from './DoctorAppointmentDetails';

export const DoctorAppointmentDetailsScreen = ({ navigation, route }: ScreenProps<'AppointmentDetails'>) => (
  <DetailsPage params={route.params}>
    {(appointment, { outdated }) => <DoctorAppointmentDetails {...{ appointment, outdated, navigation }} />}
  </DetailsPage>
);
