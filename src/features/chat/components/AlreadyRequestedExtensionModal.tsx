/*
 * A notice with one button, which closes it through the dialog's own `onHide`. The fixed text
 * follows the spread, so it wins over a passed one.
 */
import { Button } from '@/components/Button';
import { t } from '@/foundation/i18n';
import { ExtensionDialog, type ExtensionDialogProps } from './ExtensionDialog';

export const AlreadyRequestedExtensionModal = (dialog: ExtensionDialogProps) => (
  <ExtensionDialog {...dialog} text={t('chat:alreadyRequestedExtension')}>
    <Button primary text={t('chat:ok')} onPress={dialog.onHide} />
  </ExtensionDialog>
);
