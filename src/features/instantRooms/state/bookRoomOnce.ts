import { getCurrentDateTimeUTC } from '@/foundation/format/dates';
import { onceOnly } from '@/foundation/request';
import type { InstantPusherData } from '@/foundation/routes';
import type { ChannelAuthorisation } from '@/platform/channels/types';
import type { InstantPatientAuthParams, PatientId, PatientRoomStay } from '@/records';
import { askForStay } from './askForStay';
import { authoriseRoom } from './authoriseRoom';
import { openStay } from './stayRecord';

export interface Knock {
  socketId: string;
  patientId: PatientId;
  entry: InstantPusherData;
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

/** With `isNewAppointment` the answer is a booking, and its fee is taken. */
export const knock = (asked: Knock): Promise<ChannelAuthorisation> =>
  authoriseRoom(asked.entry.channel_name, asked.socketId, paramsOf(asked));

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
    const channels = new Set(tries.map(({ request }) => request.entry.channel_name));
    for (const channel_name of channels) {
      const stay = openStay(await askForStay(channel_name));
      if (stay) return { stay };
    }
  },
});
