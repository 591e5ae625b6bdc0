import { answerWith, ApiResponseClient, Endpoints, pathOf } from '@/foundation/api';
import { operation } from '@/foundation/request';
import type { PromoCodeValidationResult } from '@/records';

export const promoCode = operation({
  type: 'VALIDATE_PROMO_CODE',
  run: async (code: string) => {
    // An empty one goes out too: the server says what is wrong with it.
    const answer = await ApiResponseClient.postRequest(
      `${Endpoints.VALIDATE_PROMO_CODE_URL}?code=${pathOf(code)}`,
    );
    const data = answerWith<PromoCodeValidationResult>('credit', answer.data);
    if (!(data.credit >= 0)) throw new Error('The answer names no credit');
    return { ...answer, data };
  },
});
