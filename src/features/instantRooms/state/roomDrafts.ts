import type { AccountId } from '@/records';
import type { StayRecord } from './patientStay';

/** A doctor's reason for declining somebody who waits. */
export const reasonDraftKey = (whom: AccountId | 'all') => `reason for declining ${whom}`;

/** A patient's correction of the complaint. It is of this stay alone: the next one in the same room is about something else. */
export const complaintDraftKey = (stay: StayRecord | null) =>
  `complaint in ${stay?.channelName} since ${stay?.knownSince}`;
