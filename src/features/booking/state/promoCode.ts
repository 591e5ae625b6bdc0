import { answerWith, ApiResponseClient, Endpoints, withQuery } from '@/foundation/api';
import { operation } from '@/foundation/request';
import type { PromoCodeValidationResult } from '@/records';

export const promoCode = operation({
  type: 'VALIDATE_PROMO_CODE',
  run: async (code: string) => {
    const answer = await ApiResponseClient.postRequest(
      withQuery(Endpoints.VALIDATE_PROMO_CODE_URL, { code }),
    );
    const data = answerWith<PromoCodeValidationResult>('credit', answer.data);
    if (!(data.credit >= 0)) throw new Error('The answer names no credit');
    return { ...answer, data };
  },
});
