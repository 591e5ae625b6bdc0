import { isRTL } from '@/foundation/i18n';
import { device } from '@/platform/device';
import type { SocialProof, SocialProvider } from '@/platform/socialSignIn/types';
import type { SocialLoginRequest } from '@/records';

/** Apple signs in natively on an iPhone, and through a web page elsewhere. The server wants to know which. */
export type SocialMethod = 'google' | 'facebook' | 'appleIOS' | 'appleAndroid';

export function methodOf(provider: SocialProvider): SocialMethod {
  if (provider !== 'apple') return provider;
  return device.os === 'ios' ? 'appleIOS' : 'appleAndroid';
}

const commonPart = (provider: SocialProvider, { credentials }: SocialProof): SocialLoginRequest => ({
  ...credentials,
  provider,
  language: isRTL ? 'ar' : 'en',
  ...(provider === 'apple' && { ios: device.os === 'ios' }),
});

export const socialLoginRequest = (provider: SocialProvider, proof: SocialProof): SocialLoginRequest => ({
  ...commonPart(provider, proof),
  ...(provider === 'apple' && { foRegistration: false }),
  ...(methodOf(provider) === 'appleIOS' && { react: false }),
});

export const socialSignUpRequest = (provider: SocialProvider, proof: SocialProof): SocialLoginRequest => ({
  ...commonPart(provider, proof),
  userType: 'ROLE_PATIENT',
  foRegistration: true,
});
