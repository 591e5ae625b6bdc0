/*
 * Lets the user of a browser choose one of the back end's accounts in place of a real provider.
 * The accounts are listed beside two entries that end the sign-in without one, so those outcomes
 * can be tried as well. A chosen account becomes a proof of the same shape as on a phone.
 */
import { BuildConfig } from '@/foundation/config/BuildConfig';
import type { SocialAccount } from '@/records';
import { standInWindow } from '../browser/standInWindow.web';
import type { SocialFailure, SocialOutcome, SocialProof, SocialProvider } from './types';
import { withKnownName } from './withKnownName';

const NAMES = { google: 'Google', facebook: 'Facebook', apple: 'Apple' };

async function proofOf(
  provider: SocialProvider,
  { token, email, firstName, lastName }: SocialAccount,
): Promise<SocialProof> {
  const credentials = { access_token: token };
  // The one token fills both members for Apple, and `withKnownName` looks for the email inside it.
  const ofApple = { ...credentials, appleJwtToken: token, firstName, lastName };
  return {
    credentials: provider === 'apple' ? await withKnownName(ofApple) : credentials,
    readEmail: async () => email,
  };
}

/** Shows a stand-in for the provider's own window. */
export async function chooseAccount(provider: SocialProvider): Promise<SocialOutcome> {
  const response = await fetch(`${BuildConfig.BASE_URL}/dev/social/accounts?provider=${provider}`);
  if (!response.ok) return 'failed';
  const accounts: SocialAccount[] = await response.json();
  const choices: [label: string, outcome: SocialAccount | SocialFailure][] = [
    ...accounts.map((account): [string, SocialAccount] => [
      `${account.firstName} ${account.lastName}\n${account.email}`,
      account,
    ]),
    ['Refuse the sign-in', 'refused'],
    ['Cancel', 'cancelled'],
  ];

  // A window that gives back no choice counts as cancelled.
  const chosen = (await standInWindow(`Sign in with ${NAMES[provider]}`, choices)) ?? 'cancelled';
  // Failures are plain words and accounts are objects, so the type tells them apart.
  return typeof chosen === 'string' ? chosen : proofOf(provider, chosen);
}
