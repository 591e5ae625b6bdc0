import type { SocialSignIn } from './types';

export const socialSignIn: SocialSignIn = {
  ask: (provider) =>
    import('./chooseAccount.web').then(({ chooseAccount }) => chooseAccount(provider)).catch(() => 'failed'),
  // The list of accounts remembers none.
  forgetGoogleAccount() {},
};
