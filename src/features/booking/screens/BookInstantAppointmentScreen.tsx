import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { TourProvider } from '@/components/Tour';
import { useLeavePage } from '@/components/useLeavePage';
import { RejoinOffer } from '@/features/instantRooms/shared/RejoinOffer';
import { heldStay } from '@/features/instantRooms/state/patientStay';
import { standingStay } from '@/features/instantRooms/state/stayRecord';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import { showToast } from '@/foundation/toast/toastState';
import { useAppSelector } from '@/store/useAppSelector';
import { useInstantWizard } from '../hooks/useInstantWizard';
import { BookInstantAppointment } from './BookInstantAppointment';

type Props = ScreenProps<'BookInstantAppointment'>;

/** If the route changes to another doctor, the wizard starts afresh. */
export function BookInstantAppointmentScreen(props: Props) {
  const doctorId = props.route.params.doctorSelected.doctorDTO.id;
  const stay = standingStay(useAppSelector(heldStay));
  // A patient who already has a place with this doctor cannot book another one. We lead him back to it.
  if (stay?.channelName === `presence-${doctorId}`) return <PlaceHeld {...props} />;
  return (
    <TourProvider key={doctorId}>
      <Wizard {...props} />
    </TourProvider>
  );
}

function Wizard({ navigation, route }: Props) {
  const leave = useLeavePage();
  const wizard = useInstantWizard(route.params.doctorSelected, {
    leave,
    showDoctor: (doctorSelected) => navigation.setParams({ doctorSelected }),
    enterRoom(pusherData) {
      if (navigation.isFocused()) navigation.navigate('StartInstantAppointment', { pusherData });
      // The patient has left the page. We don't pull him back, but he must know that nothing was booked.
      else showToast('error', t('AppointmentWizard:notBooked'), { ofElsewhere: true });
    },
  });
  return <BookInstantAppointment {...wizard} />;
}

function PlaceHeld({ navigation }: Props) {
  // Otherwise the header would keep the title of the wizard's last step.
  useEffect(() => navigation.setParams({ headerTitle: t('AppointmentsScreen:waitingRoom') }), [navigation]);
  return (
    <GlobalWrapper style={styles.page}>
      <RejoinOffer />
      <Button white text={t('registerScreen:back')} onPress={navigation.goBack} />
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({ page: { gap: SIZES.BASE } });
