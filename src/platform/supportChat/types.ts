import type { PushData } from '../push/types';

/** As much of the support service as pushes need; its screens come with the help page. */
export interface SupportChat {
  setPushRegistrationToken(token: string): Promise<void>;
  /** Hands the push over if it is the service's own, and says whether it was. */
  takePush(data: PushData): Promise<boolean>;
}
