import type { Device } from '../native/Device';
import { socialAccount } from './socialAccount';

export function playGoogleSignIn(device: Device) {
  async function tokens() {
    const { token } = await socialAccount(device);
    return { idToken: token, accessToken: token };
  }
  return {
    answers: {
      RNGoogleSignin: {
        SIGN_IN_CANCELLED: 'cancelled',
        IN_PROGRESS: 'in progress',
        playServicesAvailable: () => true,
        signIn: tokens,
        getTokens: tokens,
      },
    },
  };
}
