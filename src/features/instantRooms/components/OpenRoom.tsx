import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useFocusOnPage } from '@/components/useFocusOnPage';
import type { DoctorProfile } from '@/records';
import type { DoctorRoomControls } from '../hooks/useDoctorRoom';
import { reasonDraftKey } from '../state/roomDrafts';
import { CurrentPatient } from './CurrentPatient';
import { DoctorInstantAlertsModal } from './DoctorInstantAlertsModal';
import { DoctorInstantCancelModal } from './DoctorInstantCancelModal';
import { InstantAppointmentListAllPatientsModal } from './InstantAppointmentListAllPatientsModal';
import { RoomDetails } from './RoomDetails';

interface OpenRoomProps {
  profile: DoctorProfile;
  controls: DoctorRoomControls;
}

/** The page of a doctor who is in the room, alone or with a patient. */
export function OpenRoom({ profile, controls }: OpenRoomProps) {
  const { room, declining, setDeclining, showNotice } = controls;
  const [isListOpen, setIsListOpen] = useState(false);
  function openList() {
    setIsListOpen(true);
    controls.patientList.reload();
  }
  const isInView = useIsFocused();
  useFocusOnPage(room.patient?.user_id);

  const reasonDialog = declining !== undefined && (
    <DoctorInstantCancelModal
      draftKey={reasonDraftKey(declining)}
      busy={controls.isDeclining}
      toggleCancelDeclineModal={() => setDeclining(undefined)}
      cancelInstantAppointment={controls.cancelInstantAppointment}
    />
  );

  const dialogs = (
    <>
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

  return (
    <>
      {room.patient ? (
        <CurrentPatient patient={room.patient} controls={controls} openList={openList} />
      ) : (
        <RoomDetails profile={profile} controls={controls} openList={openList} />
      )}
      {/* While another page is in view, a dialog would lie over it, such as over a call that has just
          been opened. */}
      {isInView && dialogs}
    </>
  );
}
