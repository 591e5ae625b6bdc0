import { ApiClient, Endpoints, withQuery } from '@/foundation/api';
import { operation } from '@/foundation/request';

interface ResetInitiation {
  user: { key: string; username: string };
  history?: unknown;
}

export const forgetPassword = operation({
  type: 'FORGET_PASSWORD',
  names: { toggle: 'FORGET_PASSWORD_TOGGLE' },
  failureIn: 'payload',
  run: ({ user }: ResetInitiation) =>
    ApiClient.postRequestData(
      withQuery(Endpoints.RESER_PASSWORD_INIT_URL, { key: user.key }),
      user.username,
      true,
    ),
});
