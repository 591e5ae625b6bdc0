import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Illustration } from '@/components/Illustration';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { RetryRow } from '@/components/RetryRow';
import { Text } from '@/components/Text';
import { useAtTime } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import type { DoctorProfile } from '@/records';
import type { DoctorRoomControls } from '../hooks/useDoctorRoom';
import { isStillOpen } from '../state/doctorRoomRecord';
import { DoctorInstantFeesModal } from './DoctorInstantFeesModal';

interface ClosedRoomProps {
  profile: DoctorProfile;
  controls: DoctorRoomControls;
}

/** The page of a doctor who is in no room. A new room is opened here, unless an earlier room is still open. */
export function ClosedRoom({ profile, controls: { room, record, handleCreateRoom } }: ClosedRoomProps) {
  const isOpen = useAtTime((now) => isStillOpen(record.data, now));
  const [isAskingFee, setIsAskingFee] = useState(false);
  const isConnecting = room.stage === 'connecting';
  const isLookedFor = !record.data && !record.failed;
  if ((isConnecting || isLookedFor) && !isAskingFee) return <LoadingAnimation />;
  return (
    <>
      <GlobalWrapper
        scroll
        isRefresh
        onRefresh={record.reload}
        footer={
          <Button
            main
            primary
            text={t('DoctorInstantScreen:startInstant')}
            onPress={() => setIsAskingFee(true)}
          />
        }
        style={styles.page}
      >
        {/* Patients may wait in a room that is still open but could not be entered, so we offer another try. */}
        {(record.failed || isOpen) && <RetryRow onRetry={record.reload} />}
        <Illustration name="waitingRoom" width={270} />
        <Text h3 center style={styles.line}>
          {t('DoctorInstantScreen:startLine')}
        </Text>
      </GlobalWrapper>
      {/* The dialog stays until the room is entered, so that a refusal loses no choice. */}
      {isAskingFee && (
        <DoctorInstantFeesModal
          commissionRate={profile.commissionRate}
          busy={isConnecting}
          onHide={() => setIsAskingFee(false)}
          handleCreateRoom={handleCreateRoom}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  line: { maxWidth: 240 },
});
