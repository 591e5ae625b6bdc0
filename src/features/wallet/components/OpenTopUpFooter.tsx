import { Button } from '@/components/Button';
import { confirmDeletion } from '@/components/confirmDeletion';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { OpenTopUp } from '../hooks/useTopUp';

/** The buttons for a top-up that has had no answer. */
export function OpenTopUpFooter({ isSending, isChecking, ...open }: OpenTopUp) {
  const isVoucher = 'voucher' in open.askedFor;
  const isBusy = isSending || isChecking;
  const choice = { white: true, height: SIZES.TOUCH_TARGET, disabled: isBusy };
  return (
    <>
      <Button
        primary
        main
        text={t('Wallet:sendAgain')}
        loading={isSending}
        disabled={isBusy}
        onPress={open.sendAgain}
      />
      {/* We cannot look for a voucher: the history does not tell one from another. */}
      {!isVoucher && (
        <Button
          {...choice}
          text={t('AppointmentWizard:checkAgain')}
          loading={isChecking}
          onPress={open.checkAgain}
        />
      )}
      <Button
        {...choice}
        text={t('Wallet:newTopUp')}
        onPress={() =>
          confirmDeletion(
            isVoucher ? 'Wallet:voucherForgotten' : 'Wallet:bothCharged',
            'Alert:confirm',
            open.passOver,
          )
        }
      />
    </>
  );
}
