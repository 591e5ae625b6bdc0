import type { ReactNode } from 'react';
import { ReasonDialog } from '@/components/ReasonDialog';
import { t } from '@/foundation/i18n';
import type { CancellationReason } from '../state/patientActions';

interface CancelReasonInputModalProps {
  visible: boolean;
  busy?: boolean;
  onHide: () => void;
  handleAppointmentCancel: (reason: CancellationReason) => void;
  /** Shown below the question. */
  children?: ReactNode;
}

export const CancelReasonInputModal = ({
  handleAppointmentCancel,
  ...dialog
}: CancelReasonInputModalProps) => (
  <ReasonDialog
    {...dialog}
    title={t('AppointmentDetails:cancelAppointment')}
    question={t('AppointmentDetails:areSure')}
    onConfirm={handleAppointmentCancel}
  />
);
