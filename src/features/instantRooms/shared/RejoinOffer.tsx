import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { card, SIZES } from '@/foundation/theme';
import { logEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store/useAppSelector';
import { checkStay, heldStay, rejoinData } from '../state/patientStay';

/** Offers to go back to the patient's stay in a room. Shows nothing without a stay. */
export function RejoinOffer() {
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const stay = useAppSelector(heldStay);
  const isFocused = useIsFocused();
  const isOffered = isFocused && !!stay;
  useEffect(() => {
    if (isOffered) logEvent('Instant_Appointment', { type: 'Rejoin Room' });
  }, [isOffered]);
  useEffect(() => {
    // The doctor may have closed the room since, or a booking that seemed lost may have gone through.
    if (isFocused) dispatch(checkStay());
  }, [dispatch, isFocused]);
  if (!stay) return null;

  function handleConfirmRejoin(pusherData: ReturnType<typeof rejoinData>) {
    logEvent('Instant_Appointment', { type: 'Leave Room', status: 'Rejoin room confirmed' });
    navigation.navigate('BookAppointment', {
      screen: 'StartInstantAppointment',
      params: { pusherData },
      initial: false,
    });
  }

  return (
    <Block style={styles.offer}>
      <Text h4 left>
        {t('DoctorInstantScreen:rejoinMessage')}
      </Text>
      <Button
        primary
        text={t('DoctorInstantScreen:rejoinAppointment')}
        onPress={() => handleConfirmRejoin(rejoinData(stay))}
      />
    </Block>
  );
}

const styles = StyleSheet.create({ offer: { ...card, gap: SIZES.BASE * 0.75 } });
