import { emailIn } from './emailIn';
import type { SocialProof } from './types';

type Credentials = SocialProof['credentials'] & { appleJwtToken: string };

const names = new Map<string, Pick<Credentials, 'firstName' | 'lastName'>>();

/** Apple tells a name once. That sign-in may end without an account, and the one that opens it needs the name too. */
export async function withKnownName(credentials: Credentials): Promise<Credentials> {
  const { firstName, lastName, appleJwtToken } = credentials;
  const email = await emailIn(appleJwtToken).catch(() => undefined);
  if (!email) return credentials;
  if (firstName || lastName) names.set(email, { firstName, lastName });
  return { ...credentials, ...names.get(email) };
}
