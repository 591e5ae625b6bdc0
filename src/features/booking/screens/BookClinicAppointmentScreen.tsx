import { TourProvider } from '@/components/Tour';
import { useHeaderShown } from '@/components/useHeaderShown';
import { entryName } from '@/features/clinics/shared/clinicTexts';
import type { ScreenProps } from '@/foundation/routes';
import type { AppointmentId } from '@/records';
import { BookClinicAppointmentModal } from '../components/BookClinicAppointmentModal';
import { BookingSuccess } from '../components/BookingSuccess';
import { useClinicWizard } from '../hooks/useClinicWizard';
import { BookClinicAppointment } from './BookClinicAppointment';

type Props = ScreenProps<'BookClinicAppointment'>;

/** Another doctor or clinic on the same route starts a wizard of its own. */
export function BookClinicAppointmentScreen(props: Props) {
  const { profile, clinicId } = props.route.params;
  return (
    <TourProvider key={`${profile.id} ${clinicId}`}>
      <Wizard {...props} />
    </TourProvider>
  );
}

function Wizard({ navigation, route }: Props) {
  const { state, actions } = useClinicWizard(route.params, {
    leave: navigation.goBack,
    showDoctor: (profile, recentAvailabilities) => navigation.setParams({ profile, recentAvailabilities }),
  });
  const { currentStep, doctor, slot } = state;
  const { appointment } = state.checkout.booking;
  useHeaderShown(currentStep !== 'call');

  function showAppointment(appointmentId: AppointmentId) {
    navigation.popToTop();
    navigation.navigate('Home', {
      screen: 'Appointments',
      initial: false,
      params: { screen: 'AppointmentDetails', initial: false, params: { appointmentId } },
    });
  }

  if (appointment) {
    const clinic = [...state.daySlots, ...state.clinics].find(
      ({ clinicId }) => clinicId === appointment.clinic?.id,
    );
    return (
      <BookingSuccess
        doctor={doctor}
        appointment={appointment}
        clinicName={clinic && entryName(clinic)}
        onPress={() => showAppointment(appointment.appointmentId)}
      />
    );
  }
  if (currentStep === 'call' && slot) {
    const { clinicId: id, clinicNameEn, clinicNameAr, clinicPhone: phoneNumber } = slot;
    return (
      <BookClinicAppointmentModal
        phoneArray={[{ id, clinicNameEn, clinicNameAr, phoneNumber }]}
        data={doctor}
        onBack={actions.onBackPress}
      />
    );
  }
  return <BookClinicAppointment state={state} actions={actions} />;
}
