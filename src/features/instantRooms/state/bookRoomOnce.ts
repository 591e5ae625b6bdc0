import { getCurrentDateTimeUTC } from '@/foundation/format/dates';
import { onceOnly, type Unanswered } from '@/foundation/request';
import type { InstantPusherData } from '@/foundation/routes';
import type { ChannelAuthorisation } from '@/platform/channels/types';
import type { InstantPatientAuthParams, InstantRoomChannel, PatientId, PatientRoomStay } from '@/records';
import { askForStay } from './askForStay';
import { authoriseRoom } from './authoriseRoom';
import { patientLeaves } from './leaveRoom';
import { pendingLeaves } from './pendingLeaves';
import { openStay } from './stayRecord';

/** A patient's request to be admitted to the channel of a doctor's room. */
export interface AdmissionRequest {
  socketId: string;
  patientId: PatientId;
  entry: InstantPusherData;
  /** The place in another room, which is given up for this one. */
  earlier?: PatientRoomStay;
}

const paramsOf = ({ patientId, entry }: AdmissionRequest): InstantPatientAuthParams => ({
  id: patientId,
  user_type: 'patient',
  problem_details: entry.problemDes,
  status: entry.initialStatus,
  start_time: getCurrentDateTimeUTC(),
  is_new_appointment: entry.isNewAppointment,
  appointment_paying_method: entry.isPromo,
  promoMeta: entry.promoMeta,
});

/** The patient now has a place in this room, so the earlier room is to be left, and this one no longer. */
async function updatePendingLeaves({ entry, patientId, earlier }: AdmissionRequest) {
  await pendingLeaves.settle(entry.channel_name);
  // Once the patient is in the earlier doctor's call, that stay is not given up.
  if (openStay(earlier)) await pendingLeaves.keep(patientLeaves(earlier!, patientId).data);
}

/** Asks for admission to the room. With `isNewAppointment` this books a place there, and its fee is taken. */
export async function requestAdmission(asked: AdmissionRequest): Promise<ChannelAuthorisation> {
  const authorisation = await authoriseRoom(asked.entry.channel_name, asked.socketId, paramsOf(asked));
  await updatePendingLeaves(asked);
  return authorisation;
}

/**
 * The patient now has a place in the room `kept`. Should a booking elsewhere that seemed lost still go
 * through, its place is given up.
 */
export async function giveUpTries(tries: Unanswered<AdmissionRequest>[], kept: InstantRoomChannel) {
  for (const { request } of tries) {
    const { entry, patientId } = request;
    if (entry.channel_name === kept) continue;
    await pendingLeaves.expect(patientLeaves({ channelName: entry.channel_name }, patientId).data);
  }
}

export interface Booked {
  authorisation?: ChannelAuthorisation;
  /** The place that was found on the server after a booking without an answer. */
  stay?: PatientRoomStay;
}

/**
 * A patient has one place at a time. So before a booking, in whatever room, we look for the place that an
 * unanswered one may have made.
 */
export const bookRoomOnce = onceOnly({
  name: 'instantRoom',
  lasting: true,
  send: async (asked: AdmissionRequest): Promise<Booked> => ({
    authorisation: await requestAdmission(asked),
  }),
  async readBack(tries) {
    const asked = new Map(tries.map(({ request }) => [request.entry.channel_name, request]));
    for (const [channel_name, request] of asked) {
      const stay = openStay(await askForStay(channel_name));
      if (!stay) continue;
      await updatePendingLeaves(request);
      return { stay };
    }
  },
});
