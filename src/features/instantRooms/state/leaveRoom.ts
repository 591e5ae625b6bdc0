import { ApiClient, Endpoints, settled } from '@/foundation/api';
import { getCurrentDateTimeUTC } from '@/foundation/format/dates';
import { notSignedIn, operation } from '@/foundation/request';
import type {
  DoctorId,
  InstantLeaveRoomRequest,
  InstantRoomChannel,
  PatientId,
  PatientRoomStay,
} from '@/records';
import { askForStay } from './askForStay';
import { readRoomRecord } from './doctorRoomRecord';
import { standingStay } from './stayRecord';

/** The request by which a patient gives up the place in line. */
export const patientLeaves = (
  stay: Pick<PatientRoomStay, 'channelName'> & Partial<PatientRoomStay>,
  id: PatientId,
): { data: InstantLeaveRoomRequest } => ({
  data: {
    channel_name: stay.channelName,
    id,
    user_type: 'patient',
    ...(stay.appointmentId && { appointmentId: stay.appointmentId }),
    status: 'declined',
    event_name: 'appointmentCancelled',
    endTime: getCurrentDateTimeUTC(),
  },
});

/** The request by which a doctor closes the room. */
export const doctorLeaves = (
  channel_name: InstantRoomChannel,
  id: DoctorId,
): { data: InstantLeaveRoomRequest } => ({ data: { channel_name, id, user_type: 'doctor' } });

async function isClosed() {
  const record = await readRoomRecord();
  return (record !== notSignedIn && !record.channel_name) || undefined;
}

async function leave(data: InstantLeaveRoomRequest) {
  const sent = ApiClient.postRequestData(Endpoints.PUSHER_LEAVE_ROOM_URL, JSON.stringify(data));
  if (data.user_type === 'doctor') return settled<unknown>(sent, isClosed);
  try {
    return await sent;
  } catch (failure) {
    // The stay may be over although the request has failed, and then there is nothing left to give up.
    const stay = await askForStay(data.channel_name).catch(() => undefined);
    if (!stay?.status || standingStay(stay)) throw failure;
  }
}

const lastAnswers = new Map<InstantRoomChannel, Promise<unknown>>();
/**
 * Resolves once the last request to leave this room is answered. Until then it may still end a stay that the
 * patient has gone back to.
 */
export const leaveDecided = async (channel: InstantRoomChannel) => {
  await lastAnswers.get(channel);
};

/** A patient gives up the place in line; a doctor closes the room. */
export const leaveRoom = operation({
  type: 'PUSHER_LEAVE_ROOM',
  run({ data }: { data: InstantLeaveRoomRequest }) {
    const asked = leave(data);
    lastAnswers.set(
      data.channel_name,
      asked.catch(() => undefined),
    );
    return asked;
  },
});
