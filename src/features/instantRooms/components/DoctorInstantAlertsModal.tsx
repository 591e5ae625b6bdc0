import { ConfirmToast } from '@/components/ConfirmToast';
import { t } from '@/foundation/i18n';
import type { RoomNotice } from '../state/doctorRoom';
import { closeByBackKey } from './closeByBackKey';

interface DoctorInstantAlertsModalProps {
  notice: RoomNotice;
  onHide: () => void;
  handleLeaveRoom: () => void;
  startEncounter: () => void;
}

/** A notice of the doctor's room, or the question whether to leave it or to join a call that has begun. */
export function DoctorInstantAlertsModal({
  notice: { text, asks },
  onHide,
  handleLeaveRoom,
  startEncounter,
}: DoctorInstantAlertsModalProps) {
  function confirm() {
    onHide();
    if (asks === 'leave') handleLeaveRoom();
    if (asks === 'join') startEncounter();
  }
  return (
    <ConfirmToast
      visible
      message={text}
      ignoreBackdrop
      onDismiss={closeByBackKey(onHide)}
      onCancel={onHide}
      onConfirm={confirm}
      noCancelButton={!asks}
      cancelText={t('notificationsScr:close')}
      confirmText={t(
        asks ? `DoctorInstantScreen:${asks === 'leave' ? 'leaveRoom' : 'join'}` : 'notificationsScr:close',
      )}
      danger={asks === 'leave'}
    />
  );
}
