import { ApiResponseClient, Endpoints, withQuery } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import type { PromoCodeValidationResult } from '@/records';

export const promoCode = operation({
  type: 'VALIDATE_PROMO_CODE',
  field: 'validatePromoCode',
  run: async (code: string) => {
    const answer = await ApiResponseClient.postRequest<PromoCodeValidationResult>(
      withQuery(Endpoints.VALIDATE_PROMO_CODE_URL, { code }),
    );
    if (!(answer.data.credit >= 0)) throw new Error('The answer names no credit');
    return answer;
  },
});

export const {
  request: validatePromoCodeAction,
  success: validatePromoCodeSuccessAction,
  failure: validatePromoCodeErrorAction,
  toggle: validatePromoCodeSuccessAndErrorToggleAction,
} = promoCode;

export const ValidatePromoCodeReducer = requestSlice([promoCode], {
  on: {
    [promoCode.types.success]: () => ({ validatePromoCodeError: null }),
    [promoCode.types.failure]: () => ({ validatePromoCode: null }),
  },
});
