import { answerWith, ApiResponseClient, Endpoints } from '@/foundation/api';
import type { ChannelAuthorisation } from '@/platform/channels';
import type { InstantRoomAuthParams, InstantRoomChannel } from '@/records';

let lastAnswer: Promise<unknown> = Promise.resolve();
/** Until then a request for admission may still book, or open a room. */
export const admissionDecided = () => lastAnswer;

/**
 * Asks the back end to let this connection into the room. For a patient this is the booking, for a doctor it opens
 * the room: a failure that `isInDoubt` may have done so all the same.
 */
export const authoriseRoom = async (
  channel_name: InstantRoomChannel,
  socket_id: string,
  params: InstantRoomAuthParams,
) => {
  const asked = ApiResponseClient.postForm(Endpoints.PUSHER_AUTH_URL, { socket_id, channel_name, ...params });
  lastAnswer = asked.catch(() => undefined);
  const { data } = await asked;
  return answerWith<ChannelAuthorisation>('auth', data);
};
