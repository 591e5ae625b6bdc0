import { TourProvider } from '@/components/Tour';
import type { ScreenProps } from '@/foundation/routes';
import { BookingSuccess } from '../components/BookingSuccess';
import { useOnlineWizard } from '../hooks/useOnlineWizard';
import { BookOnlineAppointment } from './BookOnlineAppointment';

type Props = ScreenProps<'BookOnlineAppointment'>;

/** Another doctor on the same route starts a wizard of its own. */
export function BookOnlineAppointmentScreen(props: Props) {
  return (
    <TourProvider key={props.route.params.profile.id}>
      <Wizard {...props} />
    </TourProvider>
  );
}

function Wizard({ navigation, route }: Props) {
  const { state, actions } = useOnlineWizard(route.params.profile, {
    leave: navigation.goBack,
    showDoctor: (profile) => navigation.setParams({ profile }),
  });
  const { appointment } = state.checkout.booking;

  function showAppointments() {
    navigation.popToTop();
    navigation.navigate('Home', {
      screen: 'Appointments',
      initial: false,
      params: { screen: 'Appointments' },
    });
  }

  if (!appointment) return <BookOnlineAppointment state={state} actions={actions} />;
  return <BookingSuccess doctor={state.doctor} appointment={appointment} onPress={showAppointments} />;
}
