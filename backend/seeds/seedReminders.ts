import type { CommonState } from '../model/State';
import { MINUTE } from '../model/time';

/** Reminders due in the first ten minutes count as sent, or a demo would begin with a burst of them. */
export const seedReminders = ({ startedAt }: CommonState) => ({ sentUntil: startedAt + 10 * MINUTE });
