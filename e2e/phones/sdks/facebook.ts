import type { Device } from '../native/Device';
import { socialAccount } from './socialAccount';

type BatchAnswer = (error: null, result: object, each: [error: null, result: object][]) => void;

export const playFacebook = (device: Device) => ({
  answers: {
    ...(device.os === 'android' && { FBAuthenticationToken: null }),
    FBLoginManager: { logInWithPermissions: () => ({ isCancelled: false }) },
    FBAccessToken: {
      getCurrentAccessToken: async (answer: (token: object) => void) =>
        answer({ accessToken: (await socialAccount(device)).token }),
    },
    FBGraphRequest: {
      start: async (_requests: object[], _timeout: number, answer: BatchAnswer) =>
        answer(null, {}, [[null, { email: (await socialAccount(device)).email }]]),
    },
  },
});
