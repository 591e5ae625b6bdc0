import { ApiResponseClient, Endpoints, withQuery } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import { ICASH_TOP_UP } from './paymentCodes';
import { NEVER_FIRST, topUpNames } from './topUpNames';
import { topUpOnce } from './topUpOnce';

export const iCashOnce = topUpOnce(ICASH_TOP_UP, (voucherCode: string) =>
  ApiResponseClient.putRequestData(withQuery(Endpoints.ADD_CREDIT_ICASH_URL, { voucherCode })),
);

export const iCashDeposit = operation({
  ...topUpNames('ADD_CREDIT_ICASH'),
  field: 'data',
  fields: { dataError: 'addCreditError' },
  run: iCashOnce.run,
});

export const AddCreditICashReducer = requestSlice([iCashDeposit], NEVER_FIRST);
