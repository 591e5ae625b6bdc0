import type { ScreenProps } from '@/foundation/routes';
import { DetailsPage } from '../components/DetailsPage';
import { PatientAppointmentDetails } from './PatientAppointmentDetails';

export const PatientAppointmentDetailsScreen = ({
  route,
  navigation,
}: ScreenProps<'AppointmentDetails' | 'AppointmentDetailsPatientMoreStack'>) => (
  <DetailsPage params={route.params}>
    {(appointment, { outdated }) => <PatientAppointmentDetails {...{ appointment, outdated, navigation }} />}
  </DetailsPage>
);
