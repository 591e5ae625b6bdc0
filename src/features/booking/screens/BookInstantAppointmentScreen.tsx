import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { TourProvider } from '@/components/Tour';
import { RejoinOffer } from '@/features/instantRooms/shared/RejoinOffer';
import { useRoomStay } from '@/features/instantRooms/shared/useRoomStay';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import { useInstantWizard } from '../hooks/useInstantWizard';
import { BookInstantAppointment } from './BookInstantAppointment';

type Props = ScreenProps<'BookInstantAppointment'>;

/** Another doctor on the same route starts a wizard of its own. */
export function BookInstantAppointmentScreen(props: Props) {
  // One room at a time: who has a place in one is led back there, and cannot book it twice.
  if (useRoomStay())
    return (
      <GlobalWrapper style={styles.page}>
        <RejoinOffer />
        <Button white text={t('registerScreen:back')} onPress={props.navigation.goBack} />
      </GlobalWrapper>
    );
  return (
    <TourProvider key={props.route.params.doctorSelected.doctorDTO.id}>
      <Wizard {...props} />
    </TourProvider>
  );
}

function Wizard({ navigation, route }: Props) {
  const wizard = useInstantWizard(route.params.doctorSelected, {
    leave: navigation.goBack,
    // A second tap finds the waiting room open already.
    enterRoom: (pusherData) =>
      navigation.isFocused() && navigation.navigate('StartInstantAppointment', { pusherData }),
  });
  return <BookInstantAppointment {...wizard} />;
}

const styles = StyleSheet.create({ page: { gap: SIZES.BASE } });
