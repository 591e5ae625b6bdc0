/*
 * Takes a phone number, an email and an amount, trades them for a temporary token and opens the
 * gateway's web page with it. The app learns nothing here about how the payment ends. The balance
 * comes from `useOwnBalances`, which reads it again when the user returns.
 */
import { emptyPhone, phoneError } from '@/components/PhoneInput';
import { withQuery } from '@/foundation/api';
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { useWrite } from '@/store/useWrite';
import { useOwnBalances } from '../hooks/useOwnBalances';
import { amountError, emailError, typedNumber } from '../rules/fieldErrors';
import { openOutside } from '../rules/openOutside';
import { tadawulToken } from '../state/tadawul';
import { AddCreditTadawul } from './AddCreditTadawul';

const GATEWAY_PAGE = `${ServiceConfig.TADAWUL_URL}/ss-ecom-merchant-kit/buyForm/completeTransaction`;

export function AddCreditTadawulScreen() {
  const balances = useOwnBalances();
  const form = useForm({ phone: emptyPhone('LY'), email: '', amount: '' }, (values) => ({
    phone: phoneError(values.phone),
    email: emailError(values.email),
    amount: amountError(values.amount),
  }));
  const { send, busy } = useWrite(tadawulToken, {
    errorText: () => t('OnboardingWizard:somethingWentWrong'),
    // The form is emptied once the token is there, before the page opens and whether or not the
    // user then pays. The phone keeps its chosen country. `openOutside` shows its own error if the
    // page can't be opened, so its result is not awaited.
    onSuccess({ tempToken }) {
      form.set('phone', emptyPhone(form.values.phone.country));
      form.set('email', '');
      form.set('amount', '');
      openOutside(withQuery(GATEWAY_PAGE, { tempToken }));
    },
  });

  // The email is trimmed here because its check trims too and so accepts a text with spaces around
  // it.
  const handleTopUp = () =>
    form.submit(({ phone, email, amount }) =>
      send({
        transactionAmount: typedNumber(amount),
        cardHolderMailAddress: email.trim(),
        cardHolderPhoneNumber: phone.international,
      }),
    );

  return (
    <AddCreditTadawul
      balance={balances.data?.balance}
      form={form}
      isSending={busy}
      handleTopUp={handleTopUp}
    />
  );
}
