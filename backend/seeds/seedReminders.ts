import type { CommonState } from '../model/State';
import { MINUTE } from '../model/time';

/** Reminders due in the first ten minutes count as sent, so that a demo does not begin with a burst of pushes. */
export const seedReminders = ({ startedAt }: CommonState) => ({ sentUntil: startedAt + 10 * MINUTE });
