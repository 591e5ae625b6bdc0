import { ApiClient, Endpoints } from '@/foundation/api';
import { operation } from '@/foundation/request';
import type { PreRegisterValidateRequest, PreRegisterValidateResult } from '@/records';

/** True when no account holds the number or address that was asked about. */
export const verdictOf = (asked: PreRegisterValidateRequest, answer: PreRegisterValidateResult | null) =>
  asked.phoneNumber === undefined ? answer?.emailUniqueness : answer?.phoneNumberUniqueness;

export const preRegisterValidate = operation({
  type: 'PRE_REGISTER_VALIDATE',
  async run(asked: PreRegisterValidateRequest) {
    const answer = (await ApiClient.postRequestDataWithoutToken(
      Endpoints.PRE_REGISTER_VALIDATE_URL,
      JSON.stringify(asked),
    )) as PreRegisterValidateResult;
    if (typeof verdictOf(asked, answer) !== 'boolean') throw new Error('The answer holds no verdict');
    return answer;
  },
});
