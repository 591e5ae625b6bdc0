import { now } from '@/foundation/clock';
import type { Doubt } from '@/foundation/request';
import { keptDoubts } from '@/foundation/storage/keptDoubts';
import type { InstantLeaveRoomRequest, InstantRoomChannel } from '@/records';

const KEY = 'leaveRoom ';
const keyOf = (channel: InstantRoomChannel) => `${KEY}${channel}`;
/** So long a slow server, or a network that held it up, may still make a booking that seemed lost. */
const LATEST_MS = 2 * 60_000;

export interface OwedLeave {
  data: InstantLeaveRoomRequest;
  /** There was no place yet: until then a booking that seemed lost may still make one. */
  expectedUntil?: number;
}

const keepAs = (status: Doubt['status']) => (request: InstantLeaveRoomRequest) =>
  keptDoubts.set(keyOf(request.channel_name), { status, tries: [{ request, sentAt: now() }] });

/**
 * The rooms that a patient has left for another one: each is told so until its server has answered, or two places
 * would be paid for. They are kept as payments in doubt are: over a restart, and for whoever owes them.
 */
export const owedLeaves = {
  keep: keepAs('unknown'),
  /** For a booking that seemed lost, when the patient has another place. */
  expect: keepAs('notDone'),
  settle: (channel: InstantRoomChannel) => keptDoubts.set(keyOf(channel)),
  async read(): Promise<OwedLeave[]> {
    const kept = Object.entries(await keptDoubts.get()).filter(([key]) => key.startsWith(KEY));
    return kept.map(([, { status, tries }]) => ({
      data: tries[0]!.request as InstantLeaveRoomRequest,
      expectedUntil: status === 'notDone' ? tries[0]!.sentAt + LATEST_MS : undefined,
    }));
  },
};
