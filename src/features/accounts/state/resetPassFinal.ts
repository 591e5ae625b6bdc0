import { answered, ApiClient, Endpoints, withQuery } from '@/foundation/api';
import { onceOnly, operation } from '@/foundation/request';
import type { ResetPasswordRequest } from '@/records';
import { isAnyInForce } from './authenticate';

// If the answer is lost, we cannot just send the reset again: `phoneAuthToken` is good for one reset only.
const resetOnce = onceOnly({
  name: 'password reset',
  about: ({ data }) => data.phoneAuthToken,
  async send({ data, key }: { data: ResetPasswordRequest; key: 'phoneNumber' }) {
    const url = withQuery(Endpoints.RESER_PASSWORD_FINISH_URL, { key });
    await answered(ApiClient.postRequestDataWithoutTokenFP(url, JSON.stringify(data), true, true));
    return {};
  },
  async readBack(tries) {
    const tried = tries.map(({ request: { data } }) => ({
      phoneNumber: data.resetPhoneNumber,
      password: data.newPassword,
    }));
    return (await isAnyInForce(tried)) ? {} : undefined;
  },
});

export const resetPassFinal = operation({
  type: 'RESET_PASS_FINAL',
  names: {
    success: 'RESET_PASS_FINAL_SUCCESSFUL',
    failure: 'RESET_PASS_FINAL_FAILED',
    toggle: 'RESET_PASS_FINAL_SUCCESS_AND_ERROR_TOGGLE',
  },
  failureIn: 'payload',
  run: resetOnce.run,
});
