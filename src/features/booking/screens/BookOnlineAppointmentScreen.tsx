import { useEffect } from 'react';
import { TourProvider } from '@/components/Tour';
import { UnsavedRecordNotice } from '@/features/healthRecords/shared/UnsavedRecordNotice';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { TopUpSuccessfullModal } from '../components/TopUpSuccessfullModal';
import { useOnlineWizard } from '../hooks/useOnlineWizard';
import { useStepsOnBack } from '../hooks/useStepsOnBack';
import { dayAndTimeText } from '../rules/slotTexts';
import { STEPS } from '../rules/steps';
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
  const { state, actions } = useOnlineWizard(route.params.profile, navigation.goBack);
  const { currentStep, doctor, booking } = state;
  const isBooked = booking.status === 'booked';

  const { title } = STEPS[currentStep];
  useEffect(() => navigation.setParams({ headerTitle: t(title) }), [navigation, title]);

  useStepsOnBack({
    stepBack: currentStep === 'mode' || isBooked ? undefined : actions.onBackPress,
    locked: booking.isBusy,
  });

  function showAppointments() {
    navigation.popToTop();
    navigation.navigate('Home', { screen: 'Appointments', initial: false });
  }

  if (!isBooked) return <BookOnlineAppointment state={state} actions={actions} />;
  // The server's time, not the chosen one: it may be an earlier, unanswered try that went through.
  const { startTime, chatOnly, byEarlierTry, unsavedRecord } = booking.appointment ?? {};
  return (
    <TopUpSuccessfullModal
      fullScreen
      text={t('AppointmentsScreen:bookSuccess')}
      details={[
        fullName(doctor),
        ...(startTime && !chatOnly ? [dayAndTimeText(startTime)] : []),
        ...(byEarlierTry ? [t('AppointmentWizard:bookedByEarlierTry')] : []),
      ]}
      btnText={t('AppointmentsScreen:viewMyAppointments')}
      onPress={showAppointments}
    >
      {unsavedRecord && <UnsavedRecordNotice request={unsavedRecord} />}
    </TopUpSuccessfullModal>
  );
}
