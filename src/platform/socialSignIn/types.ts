import type { SocialLoginRequest } from '@/records';

export type SocialProvider = SocialLoginRequest['provider'];

/** A provider gives this once its user has agreed. Only the server can tell whether it is genuine. */
export interface SocialProof {
  /** The members have the server's names. Only Apple tells the person's name. */
  credentials: Pick<SocialLoginRequest, 'access_token' | 'appleJwtToken' | 'firstName' | 'lastName'>;
  /** Gives nothing for an account without an email address. Throws if the provider cannot be asked. */
  readEmail(): Promise<string | undefined>;
}

/**
 * "busy": an earlier attempt is still open. "refused": the provider said no, or its answer cannot be used.
 * "untracked": Facebook lets an iPhone's user in only if the app may track.
 */
export type SocialFailure = 'cancelled' | 'busy' | 'refused' | 'untracked' | 'failed';

export type SocialOutcome = SocialProof | SocialFailure;

/** Neither function ever throws. */
export interface SocialSignIn {
  ask(provider: SocialProvider): Promise<SocialOutcome>;
  /** Makes the next Google sign-in ask for the account again. */
  forgetGoogleAccount(): void;
}
