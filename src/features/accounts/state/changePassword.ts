import { answered, ApiResponseClient, Endpoints, statusOf } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { onceOnly, operation } from '@/foundation/request';
import type { ChangePasswordRequest } from '@/records';
import { areCredentialsRefused, isAnyInForce } from './authenticate';

/** The phone number is not sent. With it we can sign in, and so find out whether an unanswered change was made. */
type PasswordChange = ChangePasswordRequest & { phoneNumber?: string | null };

// If the answer is lost, we cannot just send the change again: the server would call the old password wrong.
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

/** The form has checked everything else that the server could refuse. But 401 means that the session has ended. */
export const isWrongOldPassword = (failure: unknown) =>
  areCredentialsRefused(failure) && statusOf(failure) !== 401;
