import { getCurrentDateTimeUTC } from '@/foundation/format/dates';
import { onceOnly, type Unanswered } from '@/foundation/request';
import type { InstantPusherData } from '@/foundation/routes';
import type { ChannelAuthorisation } from '@/platform/channels/types';
import type { InstantPatientAuthParams, InstantRoomChannel, PatientId, PatientRoomStay } from '@/records';
import { askForStay } from './askForStay';
import { authoriseRoom } from './authoriseRoom';
import { patientLeaves } from './leaveRoom';
import { owedLeaves } from './owedLeaves';
import { openStay } from './stayRecord';

export interface Knock {
  socketId: string;
  patientId: PatientId;
  entry: InstantPusherData;
  /** The place in another room, which is given up for this one. */
  earlier?: PatientRoomStay;
}

const paramsOf = ({ patientId, entry }: Knock): InstantPatientAuthParams => ({
  id: patientId,
  user_type: 'patient',
  problem_details: entry.problemDes,
  status: entry.initialStatus,
  start_time: getCurrentDateTimeUTC(),
  is_new_appointment: entry.isNewAppointment,
  appointment_paying_method: entry.isPromo,
  promoMeta: entry.promoMeta,
});

/** The patient has a place here now, so this room is owed no leave any more, but the earlier one is. */
async function updateOwedLeaves({ entry, patientId, earlier }: Knock) {
  await owedLeaves.settle(entry.channel_name);
  // Once the patient is in the earlier doctor's call, that stay is not given up.
  if (openStay(earlier)) await owedLeaves.keep(patientLeaves(earlier!, patientId).data);
}

/** Asks to be let into the room. With `isNewAppointment` this books a place there, and its fee is taken. */
export async function knock(asked: Knock): Promise<ChannelAuthorisation> {
  const authorisation = await authoriseRoom(asked.entry.channel_name, asked.socketId, paramsOf(asked));
  await updateOwedLeaves(asked);
  return authorisation;
}

/**
 * The patient now has a place in the room `kept`. Should a booking elsewhere that seemed lost still go
 * through, its place is given up.
 */
export async function giveUpTries(tries: Unanswered<Knock>[], kept: InstantRoomChannel) {
  for (const { request } of tries) {
    const { entry, patientId } = request;
    if (entry.channel_name === kept) continue;
    await owedLeaves.expect(patientLeaves({ channelName: entry.channel_name }, patientId).data);
  }
}

export interface Booked {
  authorisation?: ChannelAuthorisation;
  /** The place that was found on the server after a booking without an answer. */
  stay?: PatientRoomStay;
}

/** A patient has one place at a time, so a doubt about one room holds up the booking of another. */
export const bookRoomOnce = onceOnly({
  name: 'instantRoom',
  lasting: true,
  send: async (asked: Knock): Promise<Booked> => ({ authorisation: await knock(asked) }),
  async readBack(tries) {
    const asked = new Map(tries.map(({ request }) => [request.entry.channel_name, request]));
    for (const [channel_name, request] of asked) {
      const stay = openStay(await askForStay(channel_name));
      if (!stay) continue;
      await updateOwedLeaves(request);
      return { stay };
    }
  },
});
