import { BuildConfig } from '@/foundation/config/BuildConfig';
import type { SocialAccount } from '@/records';
import { standInWindow } from '../browser/standInWindow.web';
import type { SocialOutcome, SocialProof, SocialProvider } from './types';

const NAMES = { google: 'Google', facebook: 'Facebook', apple: 'Apple' };

function proofOf(
  provider: SocialProvider,
  { token, email, firstName, lastName }: SocialAccount,
): SocialProof {
  const ofApple = provider === 'apple' && { appleJwtToken: token, firstName, lastName };
  return { credentials: { access_token: token, ...ofApple }, readEmail: async () => email };
}

/** Plays the provider's own window. */
export async function chooseAccount(provider: SocialProvider): Promise<SocialOutcome> {
  const response = await fetch(`${BuildConfig.BASE_URL}/dev/social/accounts?provider=${provider}`);
  if (!response.ok) return 'failed';
  const accounts: SocialAccount[] = await response.json();
  const choices: [label: string, outcome: SocialOutcome][] = [
    ...accounts.map((account): [string, SocialOutcome] => [
      `${account.firstName} ${account.lastName}\n${account.email}`,
      proofOf(provider, account),
    ]),
    ['Refuse the sign-in', 'refused'],
    ['Cancel', 'cancelled'],
  ];

  return (await standInWindow(`Sign in with ${NAMES[provider]}`, choices)) ?? 'cancelled';
}
