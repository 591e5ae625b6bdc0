/*
 * Signs in and out with Google. Both go through `configuredSdk`, which loads and configures the
 * SDK first, so a sign-out also works when nobody has signed in since the app started.
 */
import { SocialConfig } from '@/foundation/config/SocialConfig';
import { emailIn } from './emailIn';
import type { SocialOutcome } from './types';

async function configuredSdk() {
  const sdk = await import('@react-native-google-signin/google-signin');
  sdk.GoogleSignin.configure({ webClientId: SocialConfig.GOOGLE_ANDROID_CLIENT_ID, offlineAccess: true });
  return sdk;
}

export async function askGoogle(): Promise<SocialOutcome> {
  const { GoogleSignin, isErrorWithCode, statusCodes } = await configuredSdk();
  try {
    await GoogleSignin.hasPlayServices();
    const { type, data } = await GoogleSignin.signIn();
    if (type === 'cancelled') return 'cancelled';
    if (!data.idToken) return 'refused';
    // The sign-in itself gives no access token, so it takes a second call.
    const { accessToken, idToken } = await GoogleSignin.getTokens();
    if (!accessToken) return 'refused';
    return { credentials: { access_token: accessToken }, readEmail: () => emailIn(idToken) };
  } catch (error) {
    // Only an attempt that is still open becomes "busy". Other errors, such as missing Play
    // services, go on to the caller.
    if (isErrorWithCode(error) && error.code === statusCodes.IN_PROGRESS) return 'busy';
    throw error;
  }
}

export const signOutOfGoogle = async () => (await configuredSdk()).GoogleSignin.signOut();
