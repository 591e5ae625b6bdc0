import { TwoWayNotice } from '@/components/TwoWayNotice';
import type { PatientRoomStay } from '@/records';
import { lossByLeaving } from '../shared/lossByLeaving';

interface WaitingListFeeModalProps {
  visible?: boolean;
  stay?: PatientRoomStay | null;
  onHide: () => void;
  onConfirm: () => void;
}

/** Asks whether the patient really gives up the place in line. */
export const WaitingListFeeModal = ({
  visible = true,
  stay,
  onHide,
  onConfirm,
}: WaitingListFeeModalProps) => (
  <TwoWayNotice
    danger
    visible={visible}
    text={lossByLeaving(stay)}
    ways={[
      ['AppointmentWizard:back', onHide],
      ['Doctors:continue', onConfirm],
    ]}
    onDismiss={onHide}
  />
);
