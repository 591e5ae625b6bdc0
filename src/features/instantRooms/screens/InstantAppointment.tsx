import { useState } from 'react';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Illustration } from '@/components/Illustration';
import { Loaded } from '@/components/Loaded';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import type { DoctorProfile } from '@/records';
import { CurrentPatient } from '../components/CurrentPatient';
import { DoctorInstantAlertsModal } from '../components/DoctorInstantAlertsModal';
import { DoctorInstantCancelModal } from '../components/DoctorInstantCancelModal';
import { DoctorInstantFeesModal } from '../components/DoctorInstantFeesModal';
import { InstantAppointmentListAllPatientsModal } from '../components/InstantAppointmentListAllPatientsModal';
import { RoomDetails } from '../components/RoomDetails';
import type { DoctorRoomControls } from '../hooks/useDoctorRoom';

interface InstantAppointmentProps {
  profile: DoctorProfile;
  controls: DoctorRoomControls;
}

/** The doctor's room: not open yet, waiting for patients, or with one. */
export function InstantAppointment({ profile, controls }: InstantAppointmentProps) {
  const { room, record, declining, setDeclining, showNotice } = controls;
  const [isListOpen, setIsListOpen] = useState(false);
  const [isAskingFee, setIsAskingFee] = useState(false);
  const openList = () => setIsListOpen(true);

  const reasonDialog = declining !== undefined && (
    <DoctorInstantCancelModal
      busy={controls.isDeclining}
      toggleCancelDeclineModal={() => setDeclining(undefined)}
      cancelInstantAppointment={controls.cancelInstantAppointment}
    />
  );

  if (room.stage === 'connecting') return <LoadingAnimation />;
  if (room.stage === 'closed')
    return (
      <Loaded read={record} skeleton={<LoadingAnimation />}>
        {() => (
          <>
            <StartPanel onRefresh={record.reload} onStart={() => setIsAskingFee(true)} />
            {isAskingFee && (
              <DoctorInstantFeesModal
                commissionRate={profile.commissionRate}
                onHide={() => setIsAskingFee(false)}
                handleCreateRoom={(...terms) => {
                  setIsAskingFee(false);
                  controls.handleCreateRoom(...terms);
                }}
              />
            )}
          </>
        )}
      </Loaded>
    );
  return (
    <>
      {room.patient ? (
        <CurrentPatient patient={room.patient} controls={controls} openList={openList} />
      ) : (
        <RoomDetails profile={profile} controls={controls} openList={openList} />
      )}
      {isListOpen ? (
        <InstantAppointmentListAllPatientsModal
          patientList={controls.patientList}
          onHide={() => setIsListOpen(false)}
          onDecline={setDeclining}
        >
          {reasonDialog}
        </InstantAppointmentListAllPatientsModal>
      ) : (
        reasonDialog
      )}
      {room.notice && (
        <DoctorInstantAlertsModal
          notice={room.notice}
          onHide={() => showNotice(null)}
          handleLeaveRoom={controls.handleLeaveRoom}
          startEncounter={controls.startEncounter}
        />
      )}
    </>
  );
}

const StartPanel = ({ onRefresh, onStart }: { onRefresh: () => void; onStart: () => void }) => (
  <GlobalWrapper
    scroll
    isRefresh
    onRefresh={onRefresh}
    footer={<Button main primary text={t('DoctorInstantScreen:startInstant')} onPress={onStart} />}
    style={{ alignItems: 'center', justifyContent: 'center' }}
  >
    <Illustration name="waitingRoom" width={270} />
    <Text h3 center style={{ maxWidth: 240 }}>
      {t('DoctorInstantScreen:startLine')}
    </Text>
  </GlobalWrapper>
);
