import { useState } from 'react';
import { t, type TranslationKey } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { logEvent } from '@/platform/analytics';
import { socialSignIn } from '@/platform/socialSignIn';
import type { SocialFailure, SocialProvider } from '@/platform/socialSignIn/types';
import { useWrite } from '@/store/useWrite';
import { methodOf, socialSignUpRequest, type SocialMethod } from '../rules/socialRequest';
import { signInByProvider } from '../state/signIn';

// The reports of the analytics rely on these names, so they stay, uneven as they are.
const EVENTS: Record<SocialMethod, Parameters<typeof logEvent>> = {
  google: ['sign_up', { type: 'google' }],
  facebook: ['login', { type: 'facebook', status: 'login worked' }],
  appleIOS: ['sign_up', { type: 'apple ios' }],
  appleAndroid: ['sign_up', { type: 'apple android' }],
};

const MESSAGES: Record<SocialProvider, Partial<Record<SocialFailure, TranslationKey>>> = {
  google: { refused: 'Generic:error', failed: 'Generic:error' },
  facebook: { refused: 'Generic:error', untracked: 'loginScreen:allowTracking', failed: 'Generic:error' },
  apple: {
    cancelled: 'OnboardingWizard:userCancel',
    refused: 'OnboardingWizard:appleSigninFailed',
    failed: 'OnboardingWizard:somethingWentWrong',
  },
};

function report(provider: SocialProvider, failure: SocialFailure) {
  const message = MESSAGES[provider][failure];
  if (!message) return;
  showToast('error', t(message));
  if (provider === 'facebook') logEvent('signup', { type: 'facebook', status: 'FB SignUp failed' });
}

/** Opens a patient's account with Google, Facebook or Apple. A patient who has one already is signed in. */
export function useSocialSignUp() {
  const session = useWrite(signInByProvider);
  const [isBusy, setIsBusy] = useState(false);

  async function start(provider: SocialProvider) {
    setIsBusy(true);
    const proof = await socialSignIn.ask(provider);
    setIsBusy(false);
    if (typeof proof === 'string') return report(provider, proof);
    logEvent(...EVENTS[methodOf(provider)]);
    session.send({ data: socialSignUpRequest(provider, proof) });
  }

  return { isBusy: isBusy || session.busy, start };
}
