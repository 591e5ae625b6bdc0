import type { SocialLoginRequest } from '@/records';

export type SocialProvider = SocialLoginRequest['provider'];

/** What a provider hands out once its user has agreed. Only the server can tell whether it is genuine. */
export interface SocialProof {
  /** Under the server's names. Only Apple names the person. */
  credentials: Pick<SocialLoginRequest, 'access_token' | 'appleJwtToken' | 'firstName' | 'lastName'>;
  /** To be asked once. Nothing for an account without an address; throws when the provider cannot be asked. */
  readEmail(): Promise<string | undefined>;
}

/**
 * "busy": an earlier attempt is still open. "refused": the provider said no, or its answer is not ours.
 * "untracked": Facebook lets an iPhone's user in only if the app may track.
 */
export type SocialFailure = 'cancelled' | 'busy' | 'refused' | 'untracked' | 'failed';

export type SocialOutcome = SocialProof | SocialFailure;

/** Neither of the two ever throws. */
export interface SocialSignIn {
  ask(provider: SocialProvider): Promise<SocialOutcome>;
  /** Makes the next Google sign-in ask for the account again. */
  forgetGoogleAccount(): void;
}
