/*
 * Shows the payment history on a page of its own and opens the appointment that a payment belongs
 * to. It reads the history itself, and the role of the user decides which way leads to the
 * appointment.
 */
import { openAppointmentDetails } from '@/features/appointments/shared/openAppointmentDetails';
import { useFullScreen } from '@/features/shell/shared/useFullScreen';
import type { ScreenProps } from '@/foundation/routes';
import type { AppointmentId } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { History } from '../components/History';
import { usePaymentHistory } from '../hooks/usePaymentHistory';

export function WalletHistoryScreen({ navigation }: ScreenProps<'Wallet History'>) {
  useFullScreen();
  // Any other role, or none, counts as not being a patient and takes the way through
  // openAppointmentDetails.
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  const history = usePaymentHistory();

  function openAppointment(appointmentId: AppointmentId) {
    if (isPatient) return navigation.navigate('AppointmentDetailsPatientMoreStack', { appointmentId });
    openAppointmentDetails(navigation, appointmentId);
  }

  return <History history={history} openAppointment={openAppointment} />;
}
