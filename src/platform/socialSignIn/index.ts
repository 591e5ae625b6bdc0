/*
 * Passes a sign-in to the chosen provider's function, and turns whatever it throws into "failed",
 * so callers handle outcomes and no rejections.
 */
import { askApple } from './askApple';
import { askFacebook } from './askFacebook';
import { askGoogle, signOutOfGoogle } from './google';
import type { SocialSignIn } from './types';

const ASK = { google: askGoogle, facebook: askFacebook, apple: askApple };

export const socialSignIn: SocialSignIn = {
  ask: (provider) =>
    ASK[provider]().catch((error: { code?: string }) => {
      // Only the error's code is logged, not the whole error.
      console.warn(`The sign-in with ${provider} failed:`, error?.code);
      return 'failed';
    }),
  forgetGoogleAccount() {
    signOutOfGoogle().catch(() => console.warn('The sign-out of Google failed'));
  },
};
