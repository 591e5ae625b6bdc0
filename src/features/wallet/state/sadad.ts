/*
 * Tops up the wallet through Sadad in two steps. Validation turns the customer's data into an
 * invoice, and the payment sends that invoice together with the OTP. The payment runs through
 * topUpOnce, which guards against paying twice, while validation and resending are plain
 * operations.
 */
import { answerWith, ApiClient, ApiResponseClient, Endpoints, pathOf } from '@/foundation/api';
import { operation } from '@/foundation/request';
import type { SadadPayInvoiceRequest, SadadValidateRequest, SadadValidateResult } from '@/records';
import { SADAD_TOP_UP } from './paymentCodes';
import { topUpNames } from './topUpNames';
import { topUpOnce } from './topUpOnce';

export type SadadInvoice = Omit<SadadPayInvoiceRequest, 'OTP'>;

/** Reads the invoice from the answer. Throws if something is missing without which it could not be paid. */
function invoiceIn(body: unknown): SadadInvoice {
  const { invoiceNo, result } = answerWith<SadadValidateResult>('invoiceNo', body);
  const { transactionId, total } = answerWith<typeof result>('transactionId', result);
  // A null amount makes answerWith throw. A total of "12.5" passes as 12.5, while "0", "abc" or a
  // missing total ends here, before a payment is possible.
  return answerWith<SadadInvoice>('amount', {
    transactionId,
    amount: Number(total) > 0 ? Number(total) : null,
    invoiceNumber: invoiceNo,
  });
}

export const sadadValidation = operation({
  ...topUpNames('ADD_CREDIT_SADAD'),
  run: (customer: SadadValidateRequest) =>
    ApiResponseClient.postRequestData(Endpoints.ADD_CREDIT_SADAD_URL, customer).then(invoiceIn),
});

export const sadadOnce = topUpOnce({
  type: SADAD_TOP_UP,
  send: (payment: SadadPayInvoiceRequest) =>
    ApiResponseClient.postRequest(Endpoints.TOPUP_SADAD_URL, payment),
  askedFor: ({ amount }) => ({ dinars: amount }),
});

export const sadadPayment = operation({ ...topUpNames('TOPUP_SADAD'), run: sadadOnce.run });

export const sadadResend = operation({
  ...topUpNames('SADAD_RESEND_OTP'),
  // The id is encoded, so a slash in it cannot add a path segment.
  run: (transactionId: string) =>
    ApiClient.postRequestData(Endpoints.SADAD_RESEND_OTP_URL + pathOf(transactionId)),
});
