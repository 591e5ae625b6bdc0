/*
 * Draws a primary button that shows a spinner and refuses presses while its page is sending.
 */
import { Button, type ButtonProps } from '@/components/Button';
import { t, type TranslationKey } from '@/foundation/i18n';

interface SendButtonProps extends Pick<ButtonProps, 'disabled' | 'onPress'> {
  label?: TranslationKey;
  /**
   * Disables the button by itself, so a page need not pass `disabled` too.
   */
  isSending: boolean;
}

/** The main button of a payment provider's page. */
export const SendButton = ({ label = 'Wallet:topUp', isSending, disabled, onPress }: SendButtonProps) => (
  <Button
    primary
    main
    text={t(label)}
    loading={isSending}
    disabled={isSending || disabled}
    onPress={onPress}
  />
);
