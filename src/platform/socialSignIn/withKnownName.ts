import { emailIn } from './emailIn';
import type { SocialProof } from './types';

type Credentials = SocialProof['credentials'] & { appleJwtToken: string };

const names = new Map<string, Pick<Credentials, 'firstName' | 'lastName'>>();

/**
 * Apple tells a person's name only at the first sign-in. That may end without an account, so we keep the name for the
 * later sign-in which opens one.
 */
export async function withKnownName(credentials: Credentials): Promise<Credentials> {
  const { firstName, lastName, appleJwtToken } = credentials;
  const email = await emailIn(appleJwtToken).catch(() => undefined);
  if (!email) return credentials;
  if (firstName || lastName) names.set(email, { firstName, lastName });
  return { ...credentials, ...names.get(email) };
}
