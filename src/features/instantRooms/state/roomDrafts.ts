import type { AccountId } from '@/records';
import type { StayRecord } from './patientStay';

/** The key of a doctor's reason for declining one patient, or all who wait. */
export const reasonDraftKey = (whom: AccountId | 'all') => `reason for declining ${whom}`;

/**
 * The key of a patient's corrected complaint. Each stay has its own, since the next one in the same room is
 * about something else.
 */
export const complaintDraftKey = (stay: StayRecord | null) =>
  `complaint in ${stay?.channelName} since ${stay?.knownSince}`;
