import { TwoWayNotice } from '@/components/TwoWayNotice';

interface PayLaterAlertModalProps {
  visible: boolean;
  onHide: () => void;
  onConfirm: () => void;
}

export const PayLaterAlertModal = ({ visible, onHide, onConfirm }: PayLaterAlertModalProps) => (
  <TwoWayNotice
    visible={visible}
    text="AppointmentsScreen:payLaterAlertModal"
    ways={[
      ['AppointmentDetails:cancel', onHide],
      ['AppointmentDetails:confirm', onConfirm],
    ]}
    onDismiss={onHide}
  />
);
