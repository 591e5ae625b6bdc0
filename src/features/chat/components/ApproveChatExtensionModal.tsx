/*
 * Asks for an answer to a patient's request for more chat time. The answers and their loading
 * flags come from the caller, and the remaining props go on to the dialog.
 */
import { Button } from '@/components/Button';
import { t } from '@/foundation/i18n';
import { ExtensionDialog, type ExtensionDialogProps } from './ExtensionDialog';

interface ApproveChatExtensionModalProps extends ExtensionDialogProps {
  handleApprove: () => void;
  handleDecline: () => void;
  isLoadingApprove: boolean;
  isLoadingDecline: boolean;
}

export function ApproveChatExtensionModal(props: ApproveChatExtensionModalProps) {
  const { handleApprove, handleDecline, isLoadingApprove, isLoadingDecline, ...dialog } = props;
  // Either request in progress disables both buttons, so approval and refusal cannot both be sent.
  // Only the pressed one shows its loading state.
  const isAnswering = isLoadingApprove || isLoadingDecline;
  return (
    <ExtensionDialog {...dialog} closable text={t('chat:patientHasRequestedExtension')}>
      <Button
        primary
        text={t('AppointmentDetails:approve')}
        loading={isLoadingApprove}
        disabled={isAnswering}
        onPress={handleApprove}
      />
      <Button
        red
        text={t('AppointmentDetails:decline')}
        loading={isLoadingDecline}
        disabled={isAnswering}
        onPress={handleDecline}
      />
    </ExtensionDialog>
  );
}
