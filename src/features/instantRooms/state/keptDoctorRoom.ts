import { parseJson } from '@/foundation/format/parseJson';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type { ChannelUserAppointment } from '@/records';
import type { DoctorRoom, RoomTerms } from './doctorRoom';
import type { RoomRecord } from './doctorRoomRecord';

interface Kept {
  isSubbed: RoomTerms & RoomRecord;
  encounterJoined: boolean;
  InstantAppointmentAvailability: 0 | 1;
  channelUserAppointment: ChannelUserAppointment | null;
}

const keptOf = (
  { terms, isOnline, patient, appointmentId, encounterJoined, prevAppointment, dealWithPrevious }: DoctorRoom,
  record: RoomRecord | null,
): Partial<Kept> =>
  terms
    ? {
        isSubbed: {
          ...record,
          ...terms,
          patientId: patient?.user_id ?? null,
          prevAppointment,
          appointmentId,
          dealWithPrevious,
        },
        encounterJoined,
        InstantAppointmentAvailability: isOnline ? 1 : 0,
        channelUserAppointment: patient,
      }
    : {};

const KEYS = [
  'isSubbed',
  'encounterJoined',
  'InstantAppointmentAvailability',
  'channelUserAppointment',
] as const;

const read = async <Key extends keyof Kept>(key: Key) => parseJson<Kept[Key]>(await deviceStorage.get(key));

type Which = Pick<RoomTerms, 'channel_name' | 'roomEndTime'>;
/** Whether both are the same room, and not two of the same doctor. */
const isSame = (room: Which | null | undefined, { channel_name, roomEndTime }: Which) =>
  room?.channel_name === channel_name && room.roomEndTime === roomEndTime;

/** What the phone stores of the doctor's room, so that it outlasts a restart of the app. */
export const keptDoctorRoom = {
  exists: async () => !!(await read('isSubbed').catch(() => undefined)),

  async fee(asked: Which) {
    const room = await read('isSubbed').catch(() => undefined);
    return isSame(room, asked) ? room?.fee : undefined;
  },

  async read(asked: Which): Promise<Partial<DoctorRoom>> {
    const [room, encounterJoined, online, patient] = await Promise.all([
      read('isSubbed'),
      read('encounterJoined'),
      read('InstantAppointmentAvailability'),
      read('channelUserAppointment'),
    ]);
    if (!room || !isSame(room, asked)) return {};
    const isCurrent = !!patient && patient.user_id === room.patientId;
    return {
      isOnline: online !== 0,
      prevAppointment: room.prevAppointment ?? null,
      ...(isCurrent && {
        patient,
        appointmentId: room.appointmentId ?? null,
        encounterJoined: !!encounterJoined,
      }),
    };
  },

  /** Stores the room together with whatever else the server's record holds. */
  async write(room: DoctorRoom, record: RoomRecord | null) {
    const kept = keptOf(room, record);
    await Promise.all(
      KEYS.map((key) =>
        kept[key] == null ? deviceStorage.remove(key) : deviceStorage.set(key, JSON.stringify(kept[key])),
      ),
    );
  },
};
