import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { FactRow } from '@/components/FactRow';
import { Icon } from '@/components/Icon';
import { Illustration } from '@/components/Illustration';
import { LiveText } from '@/components/LiveText';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { fullName } from '@/foundation/format/fullName';
import { leftToRight } from '@/foundation/format/leftToRight';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { ChannelUserAppointment } from '@/records';
import type { DoctorRoomControls } from '../hooks/useDoctorRoom';
import { LeaveRoomButton } from './LeaveRoomButton';
import { RoomPage } from './RoomPage';

interface CurrentPatientProps {
  patient: ChannelUserAppointment;
  controls: DoctorRoomControls;
  openList: () => void;
}

/** The patient who was called in, before, during and after the consultation. */
export function CurrentPatient({
  patient: { patient, problem_details },
  controls,
  openList,
}: CurrentPatientProps) {
  const { room, isBusy, isCalling, isStarting } = controls;
  // Once the call has begun, the doctor can join it even while a request is running.
  const isAwaited = !room.appointmentId && (isCalling || isStarting);
  return (
    <RoomPage
      controls={controls}
      footer={
        <>
          <Button
            main
            green
            left={<Icon name="video" color={COLORS.TEXT_TERNARY} />}
            text={t('AppointmentDetails:join')}
            loading={isAwaited && isStarting}
            disabled={isAwaited}
            onPress={controls.startEncounter}
          />
          <View style={styles.row}>
            <Button
              primary
              text={t('DoctorInstantScreen:nextPatient')}
              loading={isCalling}
              disabled={isBusy}
              onPress={controls.joinRoom}
            />
            <Button white text={t('DoctorInstantScreen:waitingList')} onPress={openList} />
          </View>
        </>
      }
    >
      <View style={styles.card}>
        <View style={styles.picture}>
          <Illustration name="callIn" width={120} />
        </View>
        <FactRow first colon label="AppointmentDetails:totalPatients">
          {controls.waiting}
        </FactRow>
      </View>
      <View style={styles.card}>
        <Text h3 bold left ternary role="heading">
          {t('Screen:appointmentDetails')}
        </Text>
        <FactRow first label="healthRecords:name">
          <LiveText h4 bold left ternary text={fullName(patient)} />
        </FactRow>
        <FactRow label="settingsScreen:phoneNumber">{leftToRight(patient.user?.phoneNumber ?? '')}</FactRow>
        <FactRow long label="DoctorInstantScreen:problemDetails">
          <TypedText text={problem_details ?? ''} />
        </FactRow>
      </View>
      <View style={styles.row}>
        <Button white disabled text={t('AppointmentDetails:voiceCall')} />
        <LeaveRoomButton controls={controls} />
      </View>
    </RoomPage>
  );
}

const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 0.75 },
  picture: { alignItems: 'center' },
  row: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
});
