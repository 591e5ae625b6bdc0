import { Endpoints } from '@/foundation/api';
import { parseJson } from '@/foundation/format/parseJson';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type {
  DoctorId,
  DoctorInstantRoom,
  InstantLeaveRoomRequest,
  PatientId,
  PatientRoomStay,
} from '@/records';
import { patientLeaves } from './leaveRoom';

const doctorLeaves = (
  channel_name: NonNullable<DoctorInstantRoom['channel_name']>,
  id: DoctorId,
): { data: InstantLeaveRoomRequest } => ({ data: { channel_name, id, user_type: 'doctor' } });

/** Who signs out gives up the place in line, or closes the room. Made from what the phone has kept of it. */
export async function partingRequest() {
  const [room, profile] = await Promise.all([
    deviceStorage.get('isSubbed').then(parseJson<Partial<PatientRoomStay & DoctorInstantRoom>>),
    deviceStorage.get('profile').then(parseJson<{ id: PatientId | DoctorId }>),
  ]);
  if (!room || !profile) return undefined;
  const url = Endpoints.PUSHER_LEAVE_ROOM_URL;
  if (room.channelName) return { url, ...patientLeaves(room as PatientRoomStay, profile.id) };
  return room.channel_name ? { url, ...doctorLeaves(room.channel_name, profile.id) } : undefined;
}
