import type { HandlerGroup } from './runEffects';

/** These live as long as the store: signing in and out, and the language. */
export const lastingGroups: HandlerGroup[] = [];

/** These belong to one session: at sign-out their runs are dropped and they start afresh. */
export const sessionGroups: HandlerGroup[] = [
  // Foundation
  // Accounts
  // Doctor discovery
  // Booking
  // Profiles
];
