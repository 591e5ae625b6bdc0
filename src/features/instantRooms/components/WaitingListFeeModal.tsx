import { TwoWayNotice } from '@/components/TwoWayNotice';

interface WaitingListFeeModalProps {
  visible?: boolean;
  onHide: () => void;
  onConfirm: () => void;
}

/** Whether the patient really gives up the place in line. */
export const WaitingListFeeModal = ({ visible = true, onHide, onConfirm }: WaitingListFeeModalProps) => (
  <TwoWayNotice
    danger
    visible={visible}
    text="AppointmentsScreen:waitingListFeeModalMsg"
    ways={[
      ['AppointmentWizard:back', onHide],
      ['Doctors:continue', onConfirm],
    ]}
    onDismiss={onHide}
  />
);
