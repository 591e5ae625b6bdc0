import type { Device } from '../native/Device';
import { socialAccount } from './socialAccount';

type BatchAnswer = (error: null, result: object, each: [error: null, result: object][]) => void;

export function playFacebook(device: Device) {
  const user = { allowsTracking: true };
  /** The SDK keeps its token until it is told to log out, and sends no request without one. */
  const sdk = { holdsToken: false };
  let isToldOfTracking = device.os === 'android';

  return {
    user,
    sdk,
    answers: {
      ExpoTrackingTransparency: { requestPermissionsAsync: () => ({ granted: user.allowsTracking }) },
      ...(device.os === 'android' && { FBAuthenticationToken: null }),
      FBSettings: {
        setAdvertiserTrackingEnabled: (isEnabled: boolean) =>
          (isToldOfTracking = isEnabled && user.allowsTracking),
      },
      FBLoginManager: {
        logInWithPermissions() {
          sdk.holdsToken = true;
          return { isCancelled: false };
        },
        logOut: () => void (sdk.holdsToken = false),
      },
      FBAccessToken: {
        /** An iPhone that allows no tracking gets only a limited login, which has no access token. */
        getCurrentAccessToken: async (answer: (token: object | null) => void) =>
          answer(
            sdk.holdsToken && isToldOfTracking ? { accessToken: (await socialAccount(device)).token } : null,
          ),
      },
      FBGraphRequest: {
        start: async (_requests: object[], _timeout: number, answer: BatchAnswer) =>
          answer(null, {}, [[null, sdk.holdsToken ? { email: (await socialAccount(device)).email } : {}]]),
      },
    },
  };
}
