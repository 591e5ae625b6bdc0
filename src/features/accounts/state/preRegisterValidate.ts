import { ApiClient, Endpoints } from '@/foundation/api';
import { operation } from '@/foundation/request';
import type { PreRegisterValidateRequest, PreRegisterValidateResult } from '@/records';

/**
 * Whether the number or address that was asked about is free. Unless the answer says so, we take it that an
 * account holds it.
 */
export const isFree = (asked: PreRegisterValidateRequest, answer: PreRegisterValidateResult | null) =>
  (asked.phoneNumber === undefined ? answer?.emailUniqueness : answer?.phoneNumberUniqueness) === true;

export const preRegisterValidate = operation({
  type: 'PRE_REGISTER_VALIDATE',
  async run(asked: PreRegisterValidateRequest) {
    const answer = (await ApiClient.postRequestDataWithoutToken(
      Endpoints.PRE_REGISTER_VALIDATE_URL,
      JSON.stringify(asked),
    )) as PreRegisterValidateResult;
    if (typeof answer !== 'object') throw new Error('The answer is no record');
    return answer;
  },
});
