/*
 * Runs a top-up in two steps and gives the page a `state` to show and `actions` to call. `next`
 * checks the customer form and asks for an invoice, and the arrival of that invoice is what moves
 * the page to the second step. `pay` then sends the invoice's own fields together with the typed
 * code, and success either marks the top-up as paid or leaves the page. `back` drops the invoice,
 * which leads to the first step again.
 */
import { useState } from 'react';
import { emptyPhone, phoneError } from '@/components/PhoneInput';
import { useLeavePage } from '@/components/useLeavePage';
import { now } from '@/foundation/clock';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { useWrite } from '@/store/useWrite';
import { amountError, birthYearError, sadadCodeError, typedCode, typedNumber } from '../rules/fieldErrors';
import { providerErrorText } from '../rules/refusals';
import { sadadOnce, sadadPayment, sadadResend, sadadValidation, type SadadInvoice } from '../state/sadad';
import { useTopUp } from './useTopUp';

/** Two steps: the customer's details open an invoice, and the code that Sadad then sends pays it. */
export function useSadadTopUp() {
  const [invoice, setInvoice] = useState<SadadInvoice | null>(null);
  const [isPaid, setIsPaid] = useState(false);
  const leave = useLeavePage();
  const customer = useForm({ phone: emptyPhone('LY'), birthYear: '', amount: '' }, (values) => ({
    phone: phoneError(values.phone),
    birthYear: birthYearError(values.birthYear, now()),
    amount: amountError(values.amount),
  }));
  const confirmation = useForm({ code: '' }, ({ code }) => ({ code: sadadCodeError(code) }));

  const validation = useWrite(sadadValidation, { errorText: providerErrorText, onSuccess: setInvoice });
  const resend = useWrite(sadadResend, {
    successText: t('Wallet:sendOtpSuccess'),
    errorText: providerErrorText,
  });
  const payment = useTopUp(sadadPayment, sadadOnce, {
    successText: 'Generic:success',
    errorText: providerErrorText,
    // An earlier try may have paid another invoice than the one shown, which must not read "paid" then.
    onSuccess: ({ byEarlierTry }) => (byEarlierTry || !invoice ? leave() : setIsPaid(true)),
  });

  // One `isSending` serves both steps: it is true while the invoice is asked for and while the
  // payment is under way.
  const state = {
    invoice,
    isPaid,
    customer,
    confirmation,
    payment,
    isSending: validation.busy || payment.isBusy,
    isResending: resend.busy,
  };

  const actions = {
    next: () =>
      customer.submit(({ phone, birthYear, amount }) =>
        validation.send({
          Msisdn: phone.international,
          BirthYear: typedCode(birthYear),
          Amount: typedNumber(amount),
        }),
      ),
    // Without an invoice nothing is sent, even if the code passes its check.
    pay: () =>
      confirmation.submit(({ code }) => invoice && payment.send({ ...invoice, OTP: typedCode(code) })),
    resendCode() {
      confirmation.set('code', '');
      if (invoice) resend.send(invoice.transactionId);
    },
    // Neither form is touched here, so going back does not clear the customer's details.
    back() {
      setInvoice(null);
      setIsPaid(false);
    },
  };

  return { state, actions };
}

export type SadadTopUp = ReturnType<typeof useSadadTopUp>;
