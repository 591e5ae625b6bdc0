import { ApiResponseClient, Endpoints, pathOf } from '@/foundation/api';
import { doubt, UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { operation } from '@/foundation/request';
import type { PromoCodeValidationResult } from '@/records';

export const promoCode = operation({
  type: 'VALIDATE_PROMO_CODE',
  run: async (code: string) => {
    // An empty code is sent too: the server says what is wrong with it.
    const answer = await ApiResponseClient.postRequest(
      `${Endpoints.VALIDATE_PROMO_CODE_URL}?code=${pathOf(code)}`,
    );
    const data = answer.data as PromoCodeValidationResult | null;
    if (data?.credit == null || !(data.credit >= 0)) throw doubt(UNREADABLE_ANSWER, answer);
    return { ...answer, data };
  },
});
