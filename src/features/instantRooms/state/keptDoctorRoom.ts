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

/** What of the doctor's room outlasts a restart of the app. */
export const keptDoctorRoom = {
  exists: async () => !!(await read('isSubbed').catch(() => undefined)),

  /** Of this very room, and nothing of an earlier one. */
  async read({ channel_name, roomEndTime }: RoomTerms): Promise<Partial<DoctorRoom>> {
    const [room, online, patient] = await Promise.all([
      read('isSubbed'),
      read('InstantAppointmentAvailability'),
      read('channelUserAppointment'),
    ]);
    if (room?.channel_name !== channel_name || room.roomEndTime !== roomEndTime) return {};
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
