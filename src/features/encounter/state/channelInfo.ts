/*
 * Fetches the channel information for an appointment and keeps it under `channelInfo` in its
 * slice. The app id is checked first, then the channel name and token inside `tokenInformation`.
 * The `notSignedIn` marker has no such part, so it skips the second check and is returned
 * unchanged.
 */
import type { AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { ApiClient, Endpoints, usableRecord, withQuery } from '@/foundation/api';
import { notSignedIn, readOperation, requestSlice } from '@/foundation/request';
import type { ChannelInfo } from '@/records';

/** The channel of one appointment's video call, and the token with which it is joined. */
export const channelInfo = readOperation({
  type: 'GET_CHANNEL_INFO',
  field: 'channelInfo',
  async run({ appointmentId }: AboutAppointment) {
    const url = withQuery(Endpoints.GET_CHANNEL_INFO_URL, { appointmentId });
    const answer = usableRecord('agoraAppId', await ApiClient.getRequestData<ChannelInfo>(url));
    if (answer !== notSignedIn) {
      usableRecord('channelName', answer.tokenInformation);
      usableRecord('token', answer.tokenInformation);
    }
    return answer;
  },
});

export const GetChannelInfoReducer = requestSlice([channelInfo]);
