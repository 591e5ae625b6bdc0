import { ApiResponseClient, Endpoints, withQuery } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import type { MizaDepositRequest } from '@/records';
import { MIZA_TOP_UP } from './paymentCodes';
import { NEVER_FIRST, topUpNames } from './topUpNames';
import { topUpOnce } from './topUpOnce';

export const mizaCode = operation({
  type: 'SEND_PATIENT_PAYMENT_OTP',
  names: { reset: 'SEND_PATIENT_PAYMENT_OTP_RESET' },
  field: 'data',
  run: ({ rechargeCode }: Pick<MizaDepositRequest, 'rechargeCode'>) =>
    ApiResponseClient.getRequestData(withQuery(Endpoints.SEND_PATIENT_PAYMENT_OTP_URL, { rechargeCode })),
});

export const mizaOnce = topUpOnce(MIZA_TOP_UP, (deposit: MizaDepositRequest) =>
  ApiResponseClient.putRequestData(Endpoints.ADD_CREDIT_URL_MIZA, deposit),
);

export const mizaDeposit = operation({
  ...topUpNames('ADD_CREDIT'),
  field: 'data',
  fields: { success: 'isSuccess', error: 'isError', dataError: 'error' },
  run: mizaOnce.run,
});

export const SendPatientPaymentOtpReducer = requestSlice([mizaCode]);

const noError = () => ({ errorStatusCode: null });
export const AddCreditReducer = requestSlice([mizaDeposit], {
  initial: { ...NEVER_FIRST.initial, errorStatusCode: null as unknown },
  on: {
    [mizaDeposit.types.request]: noError,
    [mizaDeposit.types.failure]: (_, { error }: { error: unknown }) => ({ errorStatusCode: error }),
    [mizaDeposit.types.toggle]: noError,
  },
});
