/*
 * Draws the Sadad top-up in one of two steps, chosen by whether there is an invoice: the
 * customer's details first, then the total with the code field. The state and the actions come
 * from the hook, and this view only decides what is shown and what is locked. After payment the
 * second step stays in view, with a paid label, no send button and a locked code field.
 */
import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { PhoneInput } from '@/components/PhoneInput';
import { useFocusOnPage } from '@/components/useFocusOnPage';
import { useStepsOnBack } from '@/components/useStepsOnBack';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { AmountField } from '../components/AmountField';
import { CodeField } from '../components/CodeField';
import { ProviderLogo } from '../components/ProviderLogo';
import { SendButton } from '../components/SendButton';
import { TopUpPage } from '../components/TopUpPage';
import { Total } from '../components/Total';
import type { SadadTopUp } from '../hooks/useSadadTopUp';
import { getAppointmentPaymentStatus, PATIENT_PAID } from '../shared/PaymentConstants';

export function AddCreditSadad({ state, actions }: SadadTopUp) {
  const { invoice, isPaid, customer, confirmation, payment, isSending, isResending } = state;
  // The step changes without a change of screen, so the key and the title both follow the invoice.
  useFocusOnPage(invoice ? 'code' : 'customer', t(invoice ? 'Wallet:enterOtp' : 'Wallet:sadad'));
  // Going back a step is offered only between the invoice and its payment. The lock holds only in
  // the second step, while the payment is being sent. The Back button in the footer still works
  // after payment, and there it clears the way for another top-up.
  useStepsOnBack({
    stepBack: invoice && !isPaid ? actions.back : undefined,
    locked: !!invoice && isSending,
  });
  // Shared by both steps, so a payment still in doubt reaches the page frame even after a return
  // to the first one.
  const frame = { head: <ProviderLogo name="sadad" />, topUp: payment };

  if (!invoice) {
    return (
      <TopUpPage
        {...frame}
        footer={<SendButton label="Wallet:next" isSending={isSending} onPress={actions.next} />}
      >
        <PhoneInput
          {...customer.field('phone')}
          label={t('settingsScreen:mobileNumber')}
          placeholder={t('registerScreen:phone')}
          editable={!isSending}
        />
        <Input
          {...customer.textField('birthYear')}
          label={t('Wallet:birthYear')}
          placeholder={t('Wallet:enterBirthYear')}
          keyboardType="number-pad"
          editable={!isSending}
        />
        <AmountField {...customer.textField('amount')} editable={!isSending} />
      </TopUpPage>
    );
  }

  // Back is where Next was, so that a double tap on Next does not pay.
  const footer = (
    <>
      {!isPaid && <SendButton isSending={isSending} disabled={isResending} onPress={actions.pay} />}
      <Button
        white
        height={SIZES.TOUCH_TARGET}
        text={t('Wallet:back')}
        disabled={isSending || isResending}
        onPress={actions.back}
      />
    </>
  );
  // The total is the invoice's amount and not the one in the form, so the user sees the sum that
  // the code will pay.
  return (
    <TopUpPage {...frame} footer={footer}>
      <Total
        label={isPaid ? getAppointmentPaymentStatus(PATIENT_PAID) : t('AppointmentsScreen:Total')}
        amount={`${invoice.amount} ${t('Wallet:lyd')}`}
        style={{ marginBottom: SIZES.INPUT_MARGIN_BOTTOM }}
      />
      <CodeField
        {...confirmation.textField('code')}
        editable={!isSending && !isPaid}
        ask={{
          text: t('registerScreen:resendCode'),
          loading: isResending,
          disabled: isResending || isPaid,
          onPress: actions.resendCode,
        }}
      />
    </TopUpPage>
  );
}
