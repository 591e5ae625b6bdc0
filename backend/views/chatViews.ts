/*
 * Turns held channels, messages and events into the records sent to a reader. The views build on
 * each other: an event wraps a message or a channel, and both describe people through `user`. File
 * addresses start with the given origin, so readers who came by different addresses need separate
 * views.
 */
import type { ChatChannel, ChatEventFrame, ChatMessage, ChatUser } from '@/records';
import { unreadCount, type Channel, type ChannelEvent, type Message } from '../model/chats';
import { fullName } from '../model/people';
import type { Person, State } from '../model/State';

/** `origin` is the address by which the reader has reached us. */
export function chatViews(state: State, origin: string) {
  const fileAddress = (id: string) => `${origin}/files/${id}`;

  // A stored chat profile is spread last and replaces the account's values. Without one, undefined
  // is spread, which adds nothing.
  const user = (person: Person): ChatUser => ({
    userId: String(person.account.id),
    nickname: fullName(person, 'en'),
    imageUrl: person.account.picture && fileAddress(person.account.picture),
    ...state.chats.profiles.get(person.account.id),
  });

  const message = ({ url }: Channel, { id, sender, file, ...rest }: Message): ChatMessage => ({
    ...rest,
    messageId: id,
    channelUrl: url,
    sender: user(sender),
    file: file && { url: fileAddress(file.id), name: file.name, contentType: file.contentType },
  });

  function channel(held: Channel, reader: Person): ChatChannel {
    const { url, name, metadata, readUntil, patient, doctor, messages } = held;
    const last = messages.at(-1);
    return {
      url,
      name,
      metadata,
      readUntil,
      members: [user(patient), user(doctor)],
      lastMessage: last ? message(held, last) : null,
      unreadCount: unreadCount(held, reader),
    };
  }

  // Only a `channel` event depends on the reader, through the unread count, so its frame cannot be
  // shared between the two members.
  function event(held: Channel, told: ChannelEvent, reader: Person): ChatEventFrame {
    const channelUrl = held.url;
    if (told.event === 'message') return { ...told, channelUrl, message: message(held, told.message) };
    if (told.event === 'channel') return { ...told, channelUrl, channel: channel(held, reader) };
    return { ...told, channelUrl };
  }

  return { fileAddress, user, message, channel, event };
}
