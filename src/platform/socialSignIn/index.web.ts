import type { SocialSignIn } from './types';

export const socialSignIn: SocialSignIn = {
  ask: (provider) =>
    import('./chooseAccount.web').then(({ chooseAccount }) => chooseAccount(provider)).catch(() => 'failed'),
  // The stand-in offers all accounts each time, so there is nothing to forget.
  forgetGoogleAccount() {},
};
