import { stamp } from '@/foundation/clock';
import { keptDoubts } from '@/foundation/storage/keptDoubts';
import type { InstantLeaveRoomRequest, InstantRoomChannel } from '@/records';

const KEY = 'leaveRoom ';
const keyOf = (channel: InstantRoomChannel) => `${KEY}${channel}`;

/**
 * The rooms that a patient has left for another one: each is told so until its server has answered, or two places
 * would be paid for. They are kept as payments in doubt are: over a restart, and for whoever owes them.
 */
export const owedLeaves = {
  keep: (request: InstantLeaveRoomRequest) =>
    keptDoubts.set(keyOf(request.channel_name), {
      status: 'unknown',
      tries: [{ request, sentAt: stamp() }],
    }),
  settle: (channel: InstantRoomChannel) => keptDoubts.set(keyOf(channel)),
  async read() {
    const kept = Object.entries(await keptDoubts.get()).filter(([key]) => key.startsWith(KEY));
    return kept.map(([, { tries }]) => tries[0]!.request as InstantLeaveRoomRequest);
  },
};
