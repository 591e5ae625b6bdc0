import { answered, ApiResponseClient, Endpoints, statusOf } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { onceOnly, operation } from '@/foundation/request';
import type { ChangePasswordRequest } from '@/records';
import { isAnyInForce } from './authenticate';

/** The number is not sent: it serves to find out whether an unanswered change was made. */
type PasswordChange = ChangePasswordRequest & { phoneNumber?: string | null };

// After a change whose answer was lost, a second one would be told that the old password is wrong.
const changeOnce = onceOnly({
  name: 'password',
  async send({ phoneNumber, ...change }: PasswordChange) {
    const sent = ApiResponseClient.postRequest(Endpoints.CHANGE_PASSWORD_URL, change);
    await (phoneNumber ? answered(sent) : sent);
    return {};
  },
  async readBack(tries) {
    const tried = tries.flatMap(({ request: { phoneNumber, newPassword } }) =>
      phoneNumber ? [{ phoneNumber, password: newPassword }] : [],
    );
    if (tried.length === 0) throw UNREADABLE_ANSWER;
    return (await isAnyInForce(tried)) ? {} : undefined;
  },
});

export const changePassword = operation({ type: 'CHANGE_PASSWORD', run: changeOnce.run });

/** The form has checked the rest. A server in trouble, an ended session and too many tries say nothing about it. */
export function isWrongOldPassword(failure: unknown) {
  const status = statusOf(failure) ?? 0;
  return status >= 400 && status < 500 && status !== 401 && status !== 429;
}
