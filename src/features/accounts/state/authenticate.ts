import { Endpoints } from '@/foundation/api';
import { postJwtLogin } from '@/foundation/api/AuthApi';
import type { ErrorRecord } from '@/foundation/api/failure';
import { isUnreadable } from '@/foundation/api/sendWrite';
import { device } from '@/platform/device';
import type { LoginRequest } from '@/records';

export interface Credentials {
  phoneNumber: string;
  password: string;
  rememberMe?: boolean;
}

/** The version that the server expects to be told. It has nothing to do with the app's own. */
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

/** The statuses of somebody who is barred, of a slow connection, and of too many tries. */
const NOT_ABOUT_CREDENTIALS = [403, 408, 429];

/**
 * Whether the server has read the credentials and turned them down. It may do so even with 500 or 502, but then it
 * answers in JSON. A web page comes from a gateway, which knows no credentials.
 */
export function areCredentialsRefused(failure: unknown) {
  const { response } = (failure ?? {}) as Partial<ErrorRecord>;
  if (!response || isUnreadable(response) || NOT_ABOUT_CREDENTIALS.includes(response.status)) return false;
  return response.status < 500 || ([500, 502].includes(response.status) && typeof response.data === 'object');
}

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
