/*
 * Reads, creates and keeps the channels of the chat service, and links a channel to an appointment
 * through the back end. The requests to the chat service are wrapped in `inChat`; the link to an
 * appointment is not. The reducer is built on the two reads, and the local actions change what it
 * holds without a new request. New messages and read marks go through `change`, which keeps the
 * list and the open channel in step, while adding and deleting affect the list alone.
 */
import { ApiClient, Endpoints, withQuery } from '@/foundation/api';
import { localAction, operation, readOperation, requestSlice } from '@/foundation/request';
import { chat } from '@/platform/chat';
import type { AppointmentId, ChatChannel, ChatMessage } from '@/records';
import { inChat } from './chatSignIn';
import { sbMoveChatToPriority } from './sbMoveChatToPriority';

export interface AboutChannel {
  channelUrl: string;
}
export interface Invitees {
  inviteUserIdList: string[];
}

export const channelList = readOperation({
  type: 'FETCH_GROUP_CHANNELS_LIST',
  field: 'groupChannelsList',
  run: inChat(({ groupChannelCollection }: { groupChannelCollection: { nicknameContains?: string } }) =>
    chat.channels(groupChannelCollection.nicknameContains),
  ),
});

/** The channel of the chat that was opened last. */
export const openChannel = readOperation({
  type: 'FETCH_GROUP_CHANNEL',
  names: { reset: 'RESET_GROUP_CHANNEL' },
  field: 'groupChannel',
  run: inChat(({ channelUrl }: AboutChannel) => chat.channel(channelUrl)),
});

export const channelCreation = operation({
  type: 'GROUP_CHANNEL_CREATE',
  names: { toggle: 'GROUP_CHANNEL_TOGGLE' },
  run: inChat(
    async ({ inviteUserIdList, isDistinct, name }: Invitees & { isDistinct: boolean; name: string }) => {
      // The steps run in turn, since the invitation needs the url of the new channel. The
      // operation's result is the answer to the invitation.
      const { url } = await chat.createChannel(inviteUserIdList, isDistinct, name);
      await chat.setAutoAccept(true);
      return chat.invite(url, inviteUserIdList);
    },
  ),
});

export const channelOfAppointment = operation({
  type: 'ADD_GROUP_CHANNEL_TO_APPOINTMENT',
  run: ({ channelUrl, appointmentId }: AboutChannel & { appointmentId: AppointmentId }) =>
    ApiClient.putRequestData1(
      withQuery(Endpoints.ADD_CHANNEL_TO_APPOINTMENT_URL, { appointmentId }),
      channelUrl,
      true,
    ),
});

export const addNewGroupChannelToList = localAction<{ channels: ChatChannel[] }>(
  'ADD_NEW_GROUP_CHANNEL_TO_LIST',
);
export const updateGroupChannelsList = localAction<AboutChannel & { message: ChatMessage; isOwn?: boolean }>(
  'UPDATE_GROUP_CHANNELS_LIST',
);
export const groupChannelDelete = localAction<{ channelUrls?: string[] }>('GROUP_CHANNEL_DELETE');
export const markChatAsRead = localAction<AboutChannel>('MARK_CHAT_AS_READ');
export const channelWasRead = localAction<AboutChannel & { userId: string; until: number }>(
  'CHANNEL_WAS_READ',
);

export interface Channels {
  /**
   * While this is null, the handlers below keep it null. They don't start a list from a single
   * channel, which would look like a complete one.
   */
  groupChannelsList: ChatChannel[] | null;
  groupChannel: ChatChannel | null;
}

/** Changes a channel in the list and in the open chat, since it can be in both. */
function change(
  held: Channels,
  url: string,
  changes: (channel: ChatChannel) => Partial<ChatChannel>,
): Channels {
  // Channels with another url stay the same objects; the matching one is copied, even if `changes`
  // returns nothing new.
  const changed = (channel: ChatChannel) =>
    channel.url === url ? { ...channel, ...changes(channel) } : channel;
  return {
    groupChannelsList: held.groupChannelsList?.map(changed) ?? null,
    groupChannel: held.groupChannel && changed(held.groupChannel),
  };
}

/**
 * With the urls a, b, c and the url c, the position is 2 and the order becomes c, a, b. An unknown
 * url or a null list gives -1, which moves nothing.
 */
export function toFront({ groupChannelsList: list, groupChannel }: Channels, url: string): Channels {
  const position = list?.findIndex((channel) => channel.url === url) ?? -1;
  return { groupChannel, groupChannelsList: list && sbMoveChatToPriority(list, position) };
}

export const groupChannelReducer = requestSlice([channelList, openChannel], {
  on: {
    // Each new channel goes to the front, so adding x and y to a list of a gives y, x, a. A url
    // that is already in the list is skipped and keeps its held channel and place. This also drops
    // duplicates within the payload.
    [addNewGroupChannelToList.type]: (
      { groupChannelsList },
      { payload }: ReturnType<typeof addNewGroupChannelToList>,
    ) => ({
      groupChannelsList:
        groupChannelsList &&
        payload.channels.reduce(
          (list, added) => (list.some(({ url }) => url === added.url) ? list : [added, ...list]),
          groupChannelsList,
        ),
    }),
    [updateGroupChannelsList.type](held, { payload }: ReturnType<typeof updateGroupChannelsList>) {
      const { channelUrl, message, isOwn } = payload;
      // A message that is already the last one, or is older than it, changes neither the preview
      // nor the count; otherwise a message reported twice would count twice. A newer message
      // raises an unread count of 2 to 3, or leaves it at 2 if it is the user's own.
      const withMessage = change(held, channelUrl, ({ lastMessage, unreadCount }) =>
        lastMessage &&
        (lastMessage.messageId === message.messageId || lastMessage.createdAt > message.createdAt)
          ? {}
          : { lastMessage: message, unreadCount: unreadCount + Number(!isOwn) },
      );
      return toFront(withMessage, channelUrl);
    },
    // Without `channelUrls`, nothing is removed.
    [groupChannelDelete.type]: (
      { groupChannelsList },
      { payload }: ReturnType<typeof groupChannelDelete>,
    ) => ({
      groupChannelsList: groupChannelsList?.filter(({ url }) => !payload.channelUrls?.includes(url)) ?? null,
    }),
    [markChatAsRead.type]: (held, { payload }: ReturnType<typeof markChatAsRead>) =>
      change(held, payload.channelUrl, () => ({ unreadCount: 0 })),
    // Replaces the time of this one user and keeps those of the others.
    [channelWasRead.type]: (held, { payload }: ReturnType<typeof channelWasRead>) =>
      change(held, payload.channelUrl, ({ readUntil }) => ({
        readUntil: { ...readUntil, [payload.userId]: payload.until },
      })),
  },
});
