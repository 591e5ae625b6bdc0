import { answerWith, ApiResponseClient, Endpoints, withQuery } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import type { TadawulToken, TadawulTokenRequest } from '@/records';
import { NEVER_FIRST, topUpNames } from './topUpNames';

/** Moves no money, so it may be asked for twice: the payment is made on the gateway's own page. */
export const tadawulToken = operation({
  ...topUpNames('GET_TOKEN_FROM_TADAWUL'),
  field: 'data',
  fields: { dataError: 'getTokenError' },
  async run({ transactionAmount, cardHolderMailAddress, cardHolderPhoneNumber }: TadawulTokenRequest) {
    const query = { transactionAmount, cardHolderMailAddress, cardHolderPhoneNumber };
    const answer = await ApiResponseClient.postRequestData(
      withQuery(Endpoints.GET_TOKEN_FROM_TADAWUL_URL, query),
    );
    return answerWith<TadawulToken>('tempToken', answer);
  },
});

export const GetTokenFromTadawulReducer = requestSlice([tadawulToken], NEVER_FIRST);

export const {
  request: getTokenFromTadawulAction,
  success: getTokenFromTadawulSuccessAction,
  failure: getTokenFromTadawulErrorAction,
  toggle: getTokenFromTadawulSuccessErrorToggleAction,
} = tadawulToken;
