import { answerWith, ApiResponseClient, Endpoints, withQuery } from '@/foundation/api';
import { operation } from '@/foundation/request';
import type { TadawulToken, TadawulTokenRequest } from '@/records';
import { topUpNames } from './topUpNames';

/** A token moves no money, so we may ask for it twice: the payment is made on the gateway's own page. */
export const tadawulToken = operation({
  ...topUpNames('GET_TOKEN_FROM_TADAWUL'),
  async run({ transactionAmount, cardHolderMailAddress, cardHolderPhoneNumber }: TadawulTokenRequest) {
    const query = { transactionAmount, cardHolderMailAddress, cardHolderPhoneNumber };
    const answer = await ApiResponseClient.postRequestData(
      withQuery(Endpoints.GET_TOKEN_FROM_TADAWUL_URL, query),
    );
    return answerWith<TadawulToken>('tempToken', answer);
  },
});
