import { Endpoints } from '@/foundation/api';
import { getCurrentDateTimeUTC } from '@/foundation/format/DateUtils';
import { parseJson } from '@/foundation/format/parseJson';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type { DoctorInstantRoom, InstantLeaveRoomRequest, PatientRoomStay } from '@/records';

type Stored = Partial<
  Pick<PatientRoomStay, 'channelName' | 'appointmentId'> & Pick<DoctorInstantRoom, 'channel_name'>
>;

/** A place in line is one's own: who signs out gives it up, and a doctor closes the room. From what the phone has kept. */
export async function partingRequest() {
  const [room, profile] = await Promise.all([
    deviceStorage.get('isSubbed').then(parseJson<Stored>),
    deviceStorage.get('profile').then(parseJson<{ id: number }>),
  ]);
  const channel_name = room?.channelName ?? room?.channel_name;
  if (!room || !channel_name || !profile) return undefined;
  const data: InstantLeaveRoomRequest = room.channelName
    ? {
        channel_name,
        id: profile.id,
        user_type: 'patient',
        appointmentId: room.appointmentId,
        status: 'declined',
        event_name: 'appointmentCancelled',
        endTime: getCurrentDateTimeUTC(),
      }
    : { channel_name, id: profile.id, user_type: 'doctor' };
  return { url: Endpoints.PUSHER_LEAVE_ROOM_URL, data };
}
