import { parseJson } from '@/foundation/format/parseJson';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type { AccountId, AppointmentId, ChannelUserAppointment } from '@/records';
import type { DoctorRoom, RoomTerms } from './doctorRoom';

interface Kept {
  isSubbed: RoomTerms & { patientId: AccountId | null; appointmentId: AppointmentId | null };
  encounterJoined: boolean;
  InstantAppointmentAvailability: 0 | 1;
  channelUserAppointment: ChannelUserAppointment | null;
}

const keptOf = ({ terms, isOnline, patient, appointmentId }: DoctorRoom): Partial<Kept> =>
  terms
    ? {
        isSubbed: { ...terms, patientId: patient?.user_id ?? null, appointmentId },
        encounterJoined: !!appointmentId,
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
/** This very room, and not an earlier one. */
const isSame = (room: Which | null | undefined, { channel_name, roomEndTime }: Which) =>
  room?.channel_name === channel_name && room.roomEndTime === roomEndTime;

/** What of the doctor's room outlasts a restart of the app. */
export const keptDoctorRoom = {
  exists: async () => !!(await read('isSubbed').catch(() => undefined)),

  async fee(asked: Which) {
    const room = await read('isSubbed').catch(() => undefined);
    return isSame(room, asked) ? room?.fee : undefined;
  },

  async read(asked: Which): Promise<Partial<DoctorRoom>> {
    const [room, online, patient] = await Promise.all([
      read('isSubbed'),
      read('InstantAppointmentAvailability'),
      read('channelUserAppointment'),
    ]);
    if (!room || !isSame(room, asked)) return {};
    const isCurrent = !!patient && patient.user_id === room.patientId;
    return {
      isOnline: online !== 0,
      ...(isCurrent && { patient, appointmentId: room.appointmentId ?? null }),
    };
  },

  async write(room: DoctorRoom) {
    const kept = keptOf(room);
    await Promise.all(
      KEYS.map((key) =>
        kept[key] == null ? deviceStorage.remove(key) : deviceStorage.set(key, JSON.stringify(kept[key])),
      ),
    );
  },
};
