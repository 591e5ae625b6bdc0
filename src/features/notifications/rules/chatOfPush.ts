import { parseJson } from '@/foundation/format/parseJson';
import type { PushData } from '@/platform/push/types';

interface ChatNews {
  channel?: { channel_url?: unknown; name?: unknown } | null;
  unread_message_count?: unknown;
}

/**
 * The chat that a push message is about, or a notification that we have made of one. Undefined if it names no
 * chat.
 */
export function chatOfPush(data: PushData) {
  if (!data.sendbird) return undefined;
  const news = parseJson<ChatNews>(data.sendbird);
  const { channel_url: channelUrl = data.channelUrl, name = data.channelName } = news?.channel ?? {};
  if (typeof channelUrl !== 'string' || !channelUrl) return undefined;
  return {
    channelUrl,
    channelName: typeof name === 'string' ? name : '',
    unreadCount: Number(news?.unread_message_count) || undefined,
  };
}
