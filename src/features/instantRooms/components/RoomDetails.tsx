import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { FactRow } from '@/components/FactRow';
import { Illustration } from '@/components/Illustration';
import { BLUE_WHEN_ON, Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import { card, SIZES } from '@/foundation/theme';
import type { DoctorProfile } from '@/records';
import type { DoctorRoomControls } from '../hooks/useDoctorRoom';
import { LeaveRoomButton } from './LeaveRoomButton';
import { RoomPage } from './RoomPage';

interface RoomDetailsProps {
  profile: DoctorProfile;
  controls: DoctorRoomControls;
  openList: () => void;
}

/** What a doctor sees of the open room while no patient is called in. */
export function RoomDetails({ profile, controls, openList }: RoomDetailsProps) {
  const { room, count } = controls;
  const note = !room.isOnline ? 'offlineNote' : count.data === 0 ? 'onlineNote' : undefined;
  return (
    <RoomPage
      controls={controls}
      footer={
        <>
          <Button
            main
            primary
            text={t('DoctorInstantScreen:nextPatient')}
            loading={controls.isCalling}
            disabled={controls.isBusy}
            onPress={controls.joinRoom}
          />
          <View style={styles.row}>
            <Button white text={t('DoctorInstantScreen:waitingList')} onPress={openList} />
            <LeaveRoomButton controls={controls} />
          </View>
        </>
      }
    >
      <View style={styles.card}>
        <Text h4 center>
          {t('DoctorInstantScreen:waitingRoom1')}
        </Text>
        {note && (
          <Text h4 bold center ternary>
            {t(`DoctorInstantScreen:${note}`)}
          </Text>
        )}
      </View>
      <View style={styles.card}>
        <Text h3 bold left ternary role="heading">
          {t('DoctorInstantScreen:roomDetails')}
        </Text>
        <FactRow first label="DoctorInstantScreen:roomName">{`${fullName(profile)} room`}</FactRow>
        <FactRow label="DoctorInstantScreen:patientCount">{controls.waiting}</FactRow>
        <FactRow label="DoctorInstantScreen:doctorInstantAvailability">
          <Switch
            {...BLUE_WHEN_ON}
            aria-label={t('DoctorInstantScreen:doctorInstantAvailability')}
            value={room.isOnline}
            disabled={controls.isSwitching}
            onValueChange={controls.handleAvailabilityChange}
            style={styles.switch}
          />
        </FactRow>
      </View>
      <View style={styles.picture}>
        <Illustration name="waitingRoom" />
      </View>
    </RoomPage>
  );
}

const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 0.75 },
  row: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
  picture: { alignItems: 'center' },
  switch: { alignSelf: 'flex-start' },
});
