import { ApiClient, Endpoints } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import type { InstantLeaveRoomRequest } from '@/records';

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
