import { answered, ApiResponseClient, Endpoints, statusOf } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { onceOnly, operation } from '@/foundation/request';
import type { ChangePasswordRequest } from '@/records';
import { areCredentialsRefused, isAnyInForce } from './authenticate';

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

/** What else the server could refuse, the form has checked; but an ended session answers with 401. */
export const isWrongOldPassword = (failure: unknown) =>
  areCredentialsRefused(failure) && statusOf(failure) !== 401;
