/*
 * Joins the Miza form to its two requests. `sendOtp` asks for a code and needs only the recharge
 * code, while `handleTopUp` submits the whole form and sends the deposit. The deposit goes through
 * `useTopUp`, so a try without a clear answer is not called failed, and success leaves the page.
 */
import { useLeavePage } from '@/components/useLeavePage';
import { requiredText } from '@/foundation/forms/required';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { useWrite } from '@/store/useWrite';
import { useTopUp } from '../hooks/useTopUp';
import { amountError, typedCode, typedNumber } from '../rules/fieldErrors';
import { providerErrorText } from '../rules/refusals';
import { mizaCode, mizaDeposit, mizaOnce } from '../state/miza';
import { AddCreditMiza } from './AddCreditMiza';

export function AddCreditMizaScreen() {
  const form = useForm({ rechargeCode: '', codePin: '', amount: '' }, (values) => ({
    rechargeCode: requiredText(values.rechargeCode),
    codePin: requiredText(values.codePin),
    amount: amountError(values.amount),
  }));
  const leave = useLeavePage();
  const code = useWrite(mizaCode, { successText: t('Wallet:sendOtpSuccess'), errorText: providerErrorText });
  const deposit = useTopUp(mizaDeposit, mizaOnce, { errorText: providerErrorText, onSuccess: leave });

  // Checks its one field by hand, because a submit would also demand the very code that is being
  // asked for here.
  function sendOtp() {
    // Cleaned before the check: a text of only spaces or dashes becomes empty and is refused at
    // the field instead of being sent.
    const rechargeCode = typedCode(form.values.rechargeCode);
    if (rechargeCode) code.send({ rechargeCode });
    else form.refuse('rechargeCode', requiredText(rechargeCode));
  }

  const handleTopUp = () =>
    form.submit(({ rechargeCode, codePin, amount }) =>
      deposit.send({
        rechargeCode: typedCode(rechargeCode),
        codePin: typedCode(codePin),
        amount: typedNumber(amount),
      }),
    );

  return (
    <AddCreditMiza
      form={form}
      deposit={deposit}
      isSending={deposit.isBusy}
      isAskingCode={code.busy}
      sendOtp={sendOtp}
      handleTopUp={handleTopUp}
    />
  );
}
