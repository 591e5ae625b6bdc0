/*
 * Defines the top-up by iCash voucher: iCashOnce sends the voucher, and iCashDeposit makes an
 * operation of its run function.
 */
import { ApiResponseClient, Endpoints, withQuery } from '@/foundation/api';
import { operation } from '@/foundation/request';
import { ICASH_TOP_UP } from './paymentCodes';
import { topUpNames } from './topUpNames';
import { topUpOnce } from './topUpOnce';

export const iCashOnce = topUpOnce({
  type: ICASH_TOP_UP,
  // The request is the bare voucher string. AddCreditiCashScreen puts the request of an unanswered
  // try straight back into its field and relies on that.
  send: (voucherCode: string) =>
    ApiResponseClient.putRequestData(withQuery(Endpoints.ADD_CREDIT_ICASH_URL, { voucherCode })),
  askedFor: (voucher) => ({ voucher }),
});

export const iCashDeposit = operation({ ...topUpNames('ADD_CREDIT_ICASH'), run: iCashOnce.run });
