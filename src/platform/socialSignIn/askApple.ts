/*
 * Signs in with Apple, through the system's own dialog on iOS and through a web page elsewhere.
 * Both ways need a code and an identity token, and pass them to `proofOf`, which adds a name
 * remembered from an earlier sign-in. Cancelling or an unusable answer gives an outcome word,
 * while an unexpected error is thrown on to the caller.
 */
import { Platform } from 'react-native';
import { AppConfig } from '@/foundation/config/AppConfig';
import { answersOurRequest } from './answersOurRequest';
import { emailIn } from './emailIn';
import type { SocialOutcome, SocialProof } from './types';
import { withKnownName } from './withKnownName';

const loadSdk = () => import('@invertase/react-native-apple-authentication');

export const askApple = () => (Platform.OS === 'ios' ? askNatively() : askInWebView());

const proofOf = async (credentials: Parameters<typeof withKnownName>[0]): Promise<SocialProof> => ({
  credentials: await withKnownName(credentials),
  // The token is decoded only when somebody asks for the email, so a sign-in that never asks does
  // not depend on it.
  readEmail: () => emailIn(credentials.appleJwtToken),
});

/** The Android half of the SDK puts its code into the error's message when it has nothing else to say. */
function hasCode(error: unknown, expected: string) {
  // Anything can be thrown, even null, and destructuring null would itself throw.
  const { code, message } = (error ?? {}) as { code?: string; message?: string };
  return code === expected || message === expected;
}

async function askNatively(): Promise<SocialOutcome> {
  const { appleAuth } = await loadSdk();
  try {
    const { authorizationCode, identityToken, fullName } = await appleAuth.performRequest({
      requestedOperation: appleAuth.Operation.LOGIN,
      // In the other order the SDK loses the name.
      requestedScopes: [appleAuth.Scope.FULL_NAME, appleAuth.Scope.EMAIL],
    });
    if (!authorizationCode || !identityToken) return 'refused';
    // Without `await` a failure in `proofOf` would pass by the `catch` below.
    return await proofOf({
      access_token: authorizationCode,
      appleJwtToken: identityToken,
      firstName: fullName?.givenName,
      lastName: fullName?.familyName,
    });
  } catch (error) {
    if (hasCode(error, appleAuth.Error.CANCELED)) return 'cancelled';
    throw error;
  }
}

async function askInWebView(): Promise<SocialOutcome> {
  const [{ appleAuthAndroid }, crypto] = await Promise.all([loadSdk(), import('expo-crypto')]);
  // Nonce and state are new for each attempt, so the answer to an earlier request does not match
  // this one.
  const nonce = crypto.randomUUID();
  const state = crypto.randomUUID();
  appleAuthAndroid.configure({
    clientId: AppConfig.APPLE_CLIENT_ID,
    redirectUri: AppConfig.APPLE_REDIRECT_URI,
    scope: appleAuthAndroid.Scope.ALL,
    responseType: appleAuthAndroid.ResponseType.ALL,
    nonce,
    state,
  });
  try {
    const answer = await appleAuthAndroid.signIn();
    if (!answer.code || !answer.id_token) return 'refused';
    // The SDK sends Apple the nonce's hash. Its own `nonce` field only echoes ours, and proves nothing.
    const sentNonce = await crypto.digestStringAsync(crypto.CryptoDigestAlgorithm.SHA256, nonce);
    const got = { state: answer.state, idToken: answer.id_token };
    // A token that cannot be decoded makes this call throw. That error has neither of the codes
    // below and goes on to the caller.
    if (!answersOurRequest(got, { state, nonce: sentNonce })) return 'refused';
    return await proofOf({
      access_token: answer.code,
      appleJwtToken: answer.id_token,
      firstName: answer.user?.name?.firstName,
      lastName: answer.user?.name?.lastName,
    });
  } catch (error) {
    if (hasCode(error, appleAuthAndroid.Error.SIGNIN_CANCELLED)) return 'cancelled';
    if (hasCode(error, appleAuthAndroid.Error.SIGNIN_FAILED)) return 'refused';
    throw error;
  }
}
