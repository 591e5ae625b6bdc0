import { Endpoints, statusOf } from '@/foundation/api';
import { postJwtLogin } from '@/foundation/api/AuthApi';
import { device } from '@/platform/device';
import type { LoginRequest } from '@/records';

export interface Credentials {
  phoneNumber: string;
  password: string;
  rememberMe?: boolean;
}

/** What the server expects to be told; it does not follow the app's version. */
const LOGIN_VERSION = '1.4.0';

export function authenticate({ phoneNumber, password, rememberMe }: Credentials) {
  const request: LoginRequest = {
    username: phoneNumber,
    password,
    rememberMe,
    version: LOGIN_VERSION,
    platform: device.os,
  };
  return postJwtLogin(Endpoints.AUTHENTICATE, request);
}

/** The server has read the number and the password, and turned them down. A 403 or a 429 says nothing about them. */
export const areCredentialsRefused = (failure: unknown) => [400, 401, 409].includes(statusOf(failure) ?? 0);

/** Whether one of these new passwords is in force. Only a sign-in can tell; its token is not kept. */
export async function isAnyInForce(tried: Credentials[]) {
  for (const credentials of new Map(tried.map((each) => [each.password, each])).values()) {
    try {
      await authenticate(credentials);
      return true;
    } catch (failure) {
      if (!areCredentialsRefused(failure)) throw failure;
    }
  }
  return false;
}
