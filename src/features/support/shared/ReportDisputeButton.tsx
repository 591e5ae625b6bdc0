/*
 * Draws a red button that opens the support conversations. Callers can set only whether it is
 * disabled, small or styled, so its text and action stay fixed.
 */
import { Button, type ButtonProps } from '@/components/Button';
import { t } from '@/foundation/i18n';
import { useSupportChat } from './useSupportChat';

export function ReportDisputeButton(props: Pick<ButtonProps, 'disabled' | 'small' | 'style'>) {
  const { openChat } = useSupportChat();
  return <Button red text={t('AppointmentDetails:reportDispute')} onPress={openChat} {...props} />;
}
