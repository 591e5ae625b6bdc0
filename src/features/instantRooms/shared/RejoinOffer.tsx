import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import type { InstantPusherData, Navigation } from '@/foundation/routes';
import { card, SIZES } from '@/foundation/theme';
import { logEvent } from '@/platform/analytics';
import type { PatientRoomStay } from '@/records';
import { useRoomStay } from './useRoomStay';

const rejoinData = (stay: PatientRoomStay): InstantPusherData => ({
  channel_name: stay.channelName,
  problemDes: stay.problemDetails,
  initialStatus: stay.status,
  isNewAppointment: false,
  isPromo: stay.isPayWithPromo,
  promoMeta: stay.promoMeta,
});

/** The way back into the room where the patient has a place; nothing without one. */
export function RejoinOffer() {
  const navigation = useNavigation<Navigation>();
  const stay = useRoomStay();
  if (!stay) return null;

  function handleConfirmRejoin(held: PatientRoomStay) {
    logEvent('Instant_Appointment', { type: 'Leave Room', status: 'Rejoin room confirmed' });
    navigation.navigate('StartInstantAppointment', { pusherData: rejoinData(held) });
  }

  return (
    <Block style={styles.offer}>
      <Text h4 left>
        {t('DoctorInstantScreen:rejoinMessage')}
      </Text>
      <Button
        primary
        text={t('DoctorInstantScreen:rejoinAppointment')}
        onPress={() => handleConfirmRejoin(stay)}
      />
    </Block>
  );
}

const styles = StyleSheet.create({ offer: { ...card, gap: SIZES.BASE * 0.75 } });
