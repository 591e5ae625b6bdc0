import { useState } from 'react';
import { t, type TranslationKey } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { logEvent } from '@/platform/analytics';
import { socialSignIn } from '@/platform/socialSignIn';
import type { SocialFailure, SocialProvider } from '@/platform/socialSignIn/types';
import { useWrite } from '@/store/useWrite';
import { methodOf, socialLoginRequest, type SocialMethod } from '../rules/socialRequest';
import { signInByProvider } from '../state/signIn';
import { usePreRegisterCheck } from './usePreRegisterCheck';

const WHEN_CANCELLED: Partial<Record<SocialMethod, TranslationKey>> = {
  google: 'Generic:error',
  appleIOS: 'loginScreen:appleCancelled',
};

const MESSAGES: Partial<Record<SocialFailure, TranslationKey>> = {
  refused: 'Generic:error',
  untracked: 'loginScreen:allowTracking',
  failed: 'Generic:error',
};

function report(type: SocialMethod, failure: SocialFailure) {
  if (type === 'facebook' && failure === 'cancelled') return;
  logEvent('login', { type, status: 'login failed' });
  const message = failure === 'cancelled' ? WHEN_CANCELLED[type] : MESSAGES[failure];
  if (message) showToast('error', t(message));
}

/** Signs in with Google, Facebook or Apple. Calls `onUnknown` when no account has the provider's e-mail address. */
export function useSocialLogin(onUnknown: () => void, onError: (failure: unknown) => void) {
  const session = useWrite(signInByProvider, { onError });
  const check = usePreRegisterCheck();
  const [isAsking, setIsAsking] = useState(false);

  async function signInWith(provider: SocialProvider) {
    const type = methodOf(provider);
    const proof = await socialSignIn.ask(provider);
    if (typeof proof === 'string') return report(type, proof);
    const email = await proof.readEmail().catch(() => null);
    if (email === null) return report(type, 'failed');

    logEvent('login', { type, status: 'login worked' });
    const signIn = () => session.send({ data: socialLoginRequest(provider, proof) });
    if (!email) return signIn();
    check.ask({ email }, (isFree) => {
      if (!isFree) return signIn();
      // Otherwise Google would choose the same account at the next try, without asking.
      socialSignIn.forgetGoogleAccount();
      showToast('error', t('loginScreen:notExist'));
      onUnknown();
    });
  }

  return {
    isBusy: isAsking || check.isChecking || session.busy,
    start(provider: SocialProvider) {
      setIsAsking(true);
      void signInWith(provider).finally(() => setIsAsking(false));
    },
  };
}
