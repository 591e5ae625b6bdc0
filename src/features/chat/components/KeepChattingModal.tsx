/*
 * Asks the user to confirm an extension of the chat, in words that depend on the role: a patient
 * reads the cost, anybody else the `chat:waiveFee` text. The buttons only call `onPress` and
 * `onHide`, so closing the dialog is up to the caller.
 */
import { Button } from '@/components/Button';
import { walletText } from '@/features/wallet/shared/walletText';
import { t } from '@/foundation/i18n';
import type { Usd } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { usePrices } from '@/store/usePrices';
import { ExtensionDialog, type ExtensionDialogProps } from './ExtensionDialog';

interface KeepChattingModalProps extends ExtensionDialogProps {
  fee?: Usd | null;
  onPress: () => void;
  /**
   * Locks the confirming button against a second press; cancelling stays possible.
   */
  isLoading: boolean;
}

export function KeepChattingModal({ fee, onPress, isLoading, ...dialog }: KeepChattingModalProps) {
  const prices = usePrices();
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  const text = isPatient ? `${t('chat:extensionCost')} ${walletText(prices, fee)}` : t('chat:waiveFee');
  return (
    <ExtensionDialog {...dialog} text={text}>
      <Button primary text={t('rating:ok')} loading={isLoading} disabled={isLoading} onPress={onPress} />
      <Button primary outline text={t('AppointmentDetails:cancel')} onPress={dialog.onHide} />
    </ExtensionDialog>
  );
}
