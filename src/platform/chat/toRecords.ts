/** The SDK's live objects as the plain records that the app keeps. */
import type { User } from '@sendbird/chat';
import type { GroupChannel } from '@sendbird/chat/groupChannel';
import type { BaseMessage } from '@sendbird/chat/message';
import type { ChatChannel, ChatMessage, ChatUser } from '@/records';

/**
 * An empty `profileUrl` becomes null as well, which `??` would let through.
 */
export const toUser = ({ userId, nickname, profileUrl }: User): ChatUser => ({
  userId,
  nickname,
  imageUrl: profileUrl || null,
});

export function toMessage(message: BaseMessage): ChatMessage {
  // The two guards narrow the message to the kinds that have a `sender`. For any other kind, such
  // as an admin message, the record gets null.
  const sender = message.isUserMessage() || message.isFileMessage() ? message.sender : null;
  return {
    messageId: message.messageId,
    channelUrl: message.channelUrl,
    sender: sender ? toUser(sender) : null,
    createdAt: message.createdAt,
    text: message.message ?? '',
    file: message.isFileMessage()
      ? { url: message.url, name: message.name, contentType: message.type }
      : null,
  };
}

/**
 * Keeps just the `readAt` of each entry, under the same id. Without a read status the result is an
 * empty object.
 */
export const readTimesOf = (channel: GroupChannel) =>
  Object.fromEntries(
    Object.entries(channel.getReadStatus(true) ?? {}).map(([id, { readAt }]) => [id, readAt]),
  );

/**
 * A caller that holds other metadata can pass it in place of the SDK's cached copy. The spread
 * makes a new object, and an empty one if there is no metadata.
 */
export const toChannel = (channel: GroupChannel, metadata = channel.cachedMetaData): ChatChannel => ({
  url: channel.url,
  name: channel.name,
  members: channel.members.map(toUser),
  metadata: { ...metadata },
  lastMessage: channel.lastMessage && toMessage(channel.lastMessage),
  unreadCount: channel.unreadMessageCount,
  readUntil: readTimesOf(channel),
});
