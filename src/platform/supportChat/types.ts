import type { PushData } from '../push/types';

export interface SupportUser {
  firstName: string;
  lastName: string;
  email: string | null;
  phone: string | null;
}

/** Limits what a view shows to the entries with these tags. */
export interface ViewOptions {
  tags: string[];
  filteredViewTitle: string;
}

/** The customer-support service, which shows its own views over the app. */
export interface SupportChat {
  setPushRegistrationToken(token: string): Promise<void>;
  /** Hands the push over if it is the service's own, and says whether it was. One that was tapped opens its chat. */
  takePush(data: PushData, isTapped?: boolean): Promise<boolean>;
  setUser(user: SupportUser): Promise<void>;
  /** Forgets the user and their conversations on this device. */
  resetUser(): Promise<void>;
  /** Throws in a build without the service's keys, as `showConversations` does. */
  showFAQs(options: ViewOptions): Promise<void>;
  showConversations(options: ViewOptions): Promise<void>;
}
