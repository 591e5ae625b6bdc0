import { ApiClient, Endpoints } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import { getCurrentDateTimeUTC } from '@/foundation/format/DateUtils';
import type { InstantLeaveRoomRequest, PatientId, PatientRoomStay } from '@/records';

/** What a patient sends who gives up the place in line. */
export const patientLeaves = (stay: PatientRoomStay, id: PatientId): { data: InstantLeaveRoomRequest } => ({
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

/** A patient gives up the place in line; a doctor closes the room. */
export const leaveRoom = operation({
  type: 'PUSHER_LEAVE_ROOM',
  field: 'pusherLeaveRoom',
  fields: {
    isLoading: 'pusherLeaveRoomIsLoading',
    success: 'pusherLeaveRoomSuccess',
    error: 'errorPusherLeaveRoom',
    fetchFirstTime: 'pusherLeaveRoomFetchFirstTime',
  },
  run: ({ data }: { data: InstantLeaveRoomRequest }) =>
    ApiClient.postRequestData(Endpoints.PUSHER_LEAVE_ROOM_URL, JSON.stringify(data)),
});

export const PusherLeaveRoomReducer = requestSlice([leaveRoom]);
