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

/** From here on the patient has this place and no other. */
async function takeOnly({ entry, patientId, earlier }: Knock) {
  await owedLeaves.settle(entry.channel_name);
  // A call that the patient was in is not given up.
  if (openStay(earlier)) await owedLeaves.keep(patientLeaves(earlier!, patientId).data);
}

/** With `isNewAppointment` the answer is a booking, and its fee is taken. */
export async function knock(asked: Knock): Promise<ChannelAuthorisation> {
  const authorisation = await authoriseRoom(asked.entry.channel_name, asked.socketId, paramsOf(asked));
  await takeOnly(asked);
  return authorisation;
}

/** Tries that seemed lost, now that the patient has another place: what they still make is given up. */
export async function giveUpTries(tries: Unanswered<Knock>[], kept: InstantRoomChannel) {
  for (const { request } of tries) {
    const { entry, patientId } = request;
    if (entry.channel_name === kept) continue;
    await owedLeaves.expect(patientLeaves({ channelName: entry.channel_name }, patientId).data);
  }
}

export interface Booked {
  authorisation?: ChannelAuthorisation;
  /** Where no answer came, but the room shows a place. */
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
      await takeOnly(request);
      return { stay };
    }
  },
});
