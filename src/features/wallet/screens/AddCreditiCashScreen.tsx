/*
 * Connects the voucher form with the iCash top-up. The form checks its text with
 * iCashVoucherError, a submit passes the text through typedCode into deposit.send, and a success
 * leaves the page.
 */
import { useState } from 'react';
import { useLeavePage } from '@/components/useLeavePage';
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import { useForm } from '@/foundation/forms/useForm';
import { useDoubt } from '@/store/useDoubt';
import { useTopUp } from '../hooks/useTopUp';
import { iCashVoucherError, typedCode } from '../rules/fieldErrors';
import { openOutside } from '../rules/openOutside';
import { iCashDeposit, iCashOnce } from '../state/iCash';
import { AddCreditiCash } from './AddCreditiCash';

export function AddCreditiCashScreen() {
  // An unanswered voucher may have been mistyped. We put it into the field again, so that it can be corrected.
  const [sent] = useState(useDoubt(iCashOnce).lastTry?.request.request);
  // sent is fixed at the first render, so a later change of the last try does not overwrite what
  // is being typed. Without an earlier try the field starts empty.
  const form = useForm({ voucher: sent ?? '' }, ({ voucher }) => ({ voucher: iCashVoucherError(voucher) }));
  const leave = useLeavePage();
  const deposit = useTopUp(iCashDeposit, iCashOnce, { onSuccess: leave });

  return (
    <AddCreditiCash
      form={form}
      deposit={deposit}
      isSending={deposit.isBusy}
      handleTopUp={() => form.submit(({ voucher }) => deposit.send(typedCode(voucher)))}
      openMap={() => openOutside(ServiceConfig.ICASH_MAP_URL)}
    />
  );
}
