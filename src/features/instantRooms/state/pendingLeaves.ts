import { now } from '@/foundation/clock';
import type { Doubt } from '@/foundation/request';
import { keptDoubts } from '@/foundation/storage/keptDoubts';
import type { InstantLeaveRoomRequest, InstantRoomChannel } from '@/records';

const KEY = 'leaveRoom ';
const keyOf = (channel: InstantRoomChannel) => `${KEY}${channel}`;
/** For this long a booking that seemed lost may still go through, on a slow server or over a slow network. */
const LATEST_MS = 2 * 60_000;

export interface PendingLeave {
  data: InstantLeaveRoomRequest;
  /** Set while there is no place to give up: until this time a booking that seemed lost may still make one. */
  expectedUntil?: number;
}

const keepAs = (status: Doubt['status']) => (request: InstantLeaveRoomRequest) =>
  keptDoubts.set(keyOf(request.channel_name), { status, tries: [{ request, sentAt: now() }] });

/**
 * The requests to leave the rooms that a patient has left for another one. We send each until the server has
 * answered, or the patient would pay for two places. They are stored like unanswered payments, which
 * outlast a restart and wait for the same person's next sign-in.
 */
export const pendingLeaves = {
  keep: keepAs('unknown'),
  /** Notes a room where a booking seemed lost. If it still goes through, its place is to be given up. */
  expect: keepAs('notDone'),
  settle: (channel: InstantRoomChannel) => keptDoubts.set(keyOf(channel)),
  async read(): Promise<PendingLeave[]> {
    const kept = Object.entries(await keptDoubts.get()).filter(([key]) => key.startsWith(KEY));
    return kept.map(([, { status, tries }]) => ({
      data: tries[0]!.request as InstantLeaveRoomRequest,
      expectedUntil: status === 'notDone' ? tries[0]!.sentAt + LATEST_MS : undefined,
    }));
  },
};
