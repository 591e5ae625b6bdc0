import { answerWith, ApiResponseClient, Endpoints } from '@/foundation/api';
import type { ChannelAuthorisation } from '@/platform/channels';
import type { InstantRoomAuthParams, InstantRoomChannel } from '@/records';

let lastAnswer: Promise<unknown> = Promise.resolve();
/** Resolves once the last request for admission is answered. Until then it may still book a place, or open a room. */
export const admissionDecided = () => lastAnswer;

/**
 * Asks the back end to admit this connection to the room's channel. With `is_new_appointment` this books a
 * patient a place, and a doctor's request opens the room. Either may have happened even if no answer comes.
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
