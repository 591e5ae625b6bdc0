/** The three ways to sign in. All end with the same actions, which `LoginReducer` handles. */
import { Endpoints, withQuery } from '@/foundation/api';
import { messageOf } from '@/foundation/api/failure';
import { postJwtLogin, postJwtRegister } from '@/foundation/api/AuthApi';
import { operation, type Made } from '@/foundation/request';
import { device } from '@/platform/device';
import { socialSignIn } from '@/platform/socialSignIn';
import type { LoginResponse, RegisterRequest, Role, SocialLoginRequest } from '@/records';
import { areCredentialsRefused, authenticate, type Credentials } from './authenticate';
import { keepSession } from './keepSession';
import * as types from './LoginActionTypes';

export type SignedIn = Made<{ role: Role }>;

const wayIn = <Payload>(type: string, run: (payload: Payload) => Promise<SignedIn>) =>
  operation({
    type,
    names: { success: types.LOGIN_SUCCESS, failure: types.API_ERROR, toggle: types.TOGGLE_USER_ERROR },
    failureIn: 'payload',
    run,
  });

/** Opens the session, or logs why not: the message alone, since the rest of a failure can repeat what was sent. */
async function open(name: string, reply: Promise<LoginResponse>) {
  try {
    return await keepSession(await reply);
  } catch (failure) {
    console.warn(`login error ${name}: ${messageOf(failure)}`);
    throw failure;
  }
}

export const signInByPhone = wayIn(types.LOGIN_USER, ({ user }: { user: Credentials }) =>
  open('login', authenticate(user)),
);

export const signInByProvider = wayIn(types.LOGIN_SOCIAL, ({ data }: { data: SocialLoginRequest }) => {
  // We forget the Google account before the request, so that somebody who is refused can choose another one.
  socialSignIn.forgetGoogleAccount();
  return open('socialLoginUser', postJwtLogin(Endpoints.SOCIAL_LOGIN_URL, data));
});

export const register = wayIn(types.SAVE_USER, async ({ user: request }: { user: RegisterRequest }) => {
  const { affiliateCode, user } = request;
  const query = affiliateCode ? { affiliateCode, platform: device.platformCode } : {};
  try {
    await postJwtRegister(withQuery(Endpoints.NEW_PATIENT_REGISTER_URL, query), request);
  } catch (refusal) {
    if (!areCredentialsRefused(refusal)) throw refusal;
    // An earlier try may have made this account, and only its answer or its sign-in was lost. If the password fits,
    // the account is this user's.
    const reply = await authenticate(user).catch((failure) =>
      Promise.reject(areCredentialsRefused(failure) ? refusal : failure),
    );
    return { ...(await keepSession(reply)), byEarlierTry: true };
  }
  return open('login', authenticate(user));
});
