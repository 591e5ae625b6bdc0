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
import { admissionDecided } from './authoriseRoom';
import { bookRoomOnce } from './bookRoomOnce';
import { doctorLeaves, patientLeaves } from './leaveRoom';
import { pendingLeaves } from './pendingLeaves';
import type { PatientStay } from './patientStay';
import { openStay } from './stayRecord';

type State = Parameters<typeof bookRoomOnce.doubtIn>[0] & { PatientStayReducer: PatientStay };
type Place = Pick<PatientRoomStay, 'channelName'> & Partial<PatientRoomStay>;

/** The rooms in which the patient may have been given a place, though no answer has said so yet. */
function undecidedPlaces({ PatientStayReducer: { stage, record }, ...state }: State): Place[] {
  const doubt = bookRoomOnce.doubtIn(state);
  const tries = doubt && doubt.status !== 'notDone' ? doubt.tries : [];
  const asked = tries.map(({ request }) => ({ channelName: request.entry.channel_name }));
  return stage === 'entering' && record ? [...asked, record] : asked;
}

/** What is sent at a sign-out: a patient gives up the place in line, a doctor closes the room. */
export async function partingRequests(state: State) {
  const undecided = undecidedPlaces(state);
  const [room, profile, pending] = await Promise.all([
    deviceStorage.get('isSubbed').then(parseJson<Partial<PatientRoomStay & DoctorInstantRoom>>),
    deviceStorage.get('profile').then(parseJson<{ id: PatientId | DoctorId }>),
    pendingLeaves.read(),
  ]);
  if (!profile) return [];
  const send = (request: { data: InstantLeaveRoomRequest }) => ({
    url: Endpoints.PUSHER_LEAVE_ROOM_URL,
    after: admissionDecided(),
    ...request,
  });
  if (room?.channel_name) return [send(doctorLeaves(room.channel_name, profile.id))];
  // Once the patient is in the call, or has been, the stay is not given up.
  const held = room?.channelName && (!room.status || openStay(room)) ? [room as PatientRoomStay] : [];
  const places = [...undecided, ...held].map((place) => patientLeaves(place, profile.id));
  const leaves = [...pending.map(({ data }) => ({ data })), ...places];
  return [...new Map(leaves.map((leave) => [leave.data.channel_name, leave])).values()].map(send);
}
