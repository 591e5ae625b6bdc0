/*
 * Tops up the wallet through Miza: one request passes a recharge code to the OTP endpoint, the
 * next puts the deposit through topUpOnce, which looks into the payment history if the answer is
 * lost.
 */
import { ApiResponseClient, Endpoints, withQuery } from '@/foundation/api';
import { operation } from '@/foundation/request';
import type { MizaDepositRequest } from '@/records';
import { MIZA_TOP_UP } from './paymentCodes';
import { topUpNames } from './topUpNames';
import { topUpOnce } from './topUpOnce';

export const mizaCode = operation({
  type: 'SEND_PATIENT_PAYMENT_OTP',
  names: { reset: 'SEND_PATIENT_PAYMENT_OTP_RESET' },
  run: ({ rechargeCode }: Pick<MizaDepositRequest, 'rechargeCode'>) =>
    ApiResponseClient.getRequestData(withQuery(Endpoints.SEND_PATIENT_PAYMENT_OTP_URL, { rechargeCode })),
});

export const mizaOnce = topUpOnce({
  type: MIZA_TOP_UP,
  send: (deposit: MizaDepositRequest) =>
    ApiResponseClient.putRequestData(Endpoints.ADD_CREDIT_URL_MIZA, deposit),
  // For 50 dinars, a posted top-up worth 45 to 55 counts as alike.
  askedFor: ({ amount }) => ({ dinars: amount }),
});

export const mizaDeposit = operation({ ...topUpNames('ADD_CREDIT'), run: mizaOnce.run });
