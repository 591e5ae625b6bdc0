import { ApiClient, Endpoints, withQuery } from '@/foundation/api';
import { localAction, operation, readOperation, requestSlice } from '@/foundation/request';
import type { AppointmentId, ChatChannel, ChatMessage } from '@/records';
import * as service from './chatService';
import { inChat } from './chatSignIn';
import { flagsOf } from './flagsOf';
import { sbMoveChatToPriority } from './sbMoveChatToPriority';

export interface AboutChannel {
  channelUrl: string;
}
interface Invitees {
  inviteUserIdList: string[];
}

export const channelList = readOperation({
  type: 'FETCH_GROUP_CHANNELS_LIST',
  ...flagsOf('fetchGroupChannelsList', 'groupChannelsList'),
  run: inChat((request: { groupChannelCollection: service.GroupChannelCollection }) =>
    service.sbGetGroupChannelCollectionList(request.groupChannelCollection),
  ),
});

/** The channel of the chat that was opened last. */
export const openChannel = readOperation({
  type: 'FETCH_GROUP_CHANNEL',
  names: { reset: 'RESET_GROUP_CHANNEL' },
  ...flagsOf('fetchGroupChannel', 'groupChannel'),
  run: inChat(({ channelUrl }: AboutChannel) => service.sbGetGroupChannel(channelUrl)),
});

export const channelCreation = operation({
  type: 'GROUP_CHANNEL_CREATE',
  names: { toggle: 'GROUP_CHANNEL_TOGGLE' },
  ...flagsOf('groupChannelCreate', 'groupChannelCreated'),
  run: inChat(
    async ({ inviteUserIdList, isDistinct, name }: Invitees & { isDistinct: boolean; name: string }) => {
      const { url } = await service.sbCreateGroupChannel(inviteUserIdList, isDistinct, name);
      await service.sbSetChannelInvitationPreference(url, true);
      return service.sbInviteGroupChannel(inviteUserIdList, url);
    },
  ),
});

export const channelInvitation = operation({
  type: 'GROUP_CHANNEL_INVITE',
  ...flagsOf('groupChannelInvite', 'groupChannelInvited'),
  run: inChat(({ inviteUserIdList, channelUrl }: Invitees & AboutChannel) =>
    service.sbInviteGroupChannel(inviteUserIdList, channelUrl),
  ),
});

export const invitationPreference = operation({
  type: 'GROUP_CHANNEL_SET_INVITATION_PREFERENCE',
  ...flagsOf('groupChannelSetPreference', 'groupChannelPreference'),
  run: inChat(({ channelUrl, isAutoAccept }: AboutChannel & { isAutoAccept: boolean }) =>
    service.sbSetChannelInvitationPreference(channelUrl, isAutoAccept),
  ),
});

export const channelOfAppointment = operation({
  type: 'ADD_GROUP_CHANNEL_TO_APPOINTMENT',
  ...flagsOf('addGroupChannelToAppointment', 'channelOfAppointmentAnswer'),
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
export const moveChannelToPriority = localAction<AboutChannel>('MOVE_CHANNEL_TO_PRIORITY');
export const groupChannelDelete = localAction<{ channelUrls?: string[] }>('GROUP_CHANNEL_DELETE');
export const markChatAsRead = localAction<AboutChannel>('MARK_CHAT_AS_READ');
export const channelWasRead = localAction<AboutChannel & { userId: string; until: number }>(
  'CHANNEL_WAS_READ',
);

interface Channels {
  groupChannelsList: ChatChannel[] | null;
  groupChannel: ChatChannel | null;
}

/** A channel can be both listed and open. */
function change(
  held: Channels,
  url: string,
  changes: (channel: ChatChannel) => Partial<ChatChannel>,
): Channels {
  const changed = (channel: ChatChannel) =>
    channel.url === url ? { ...channel, ...changes(channel) } : channel;
  return {
    groupChannelsList: held.groupChannelsList?.map(changed) ?? null,
    groupChannel: held.groupChannel && changed(held.groupChannel),
  };
}

function toFront({ groupChannelsList: list, groupChannel }: Channels, url: string): Channels {
  const position = list?.findIndex((channel) => channel.url === url) ?? -1;
  return { groupChannel, groupChannelsList: list && sbMoveChatToPriority(list, position) };
}

export const groupChannelReducer = requestSlice(
  [channelList, openChannel, channelCreation, channelInvitation, invitationPreference, channelOfAppointment],
  {
    on: {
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
        const withMessage = change(held, channelUrl, ({ lastMessage, unreadCount }) =>
          lastMessage &&
          (lastMessage.messageId === message.messageId || lastMessage.createdAt > message.createdAt)
            ? {}
            : { lastMessage: message, unreadCount: unreadCount + Number(!isOwn) },
        );
        return toFront(withMessage, channelUrl);
      },
      [moveChannelToPriority.type]: (held, { payload }: ReturnType<typeof moveChannelToPriority>) =>
        toFront(held, payload.channelUrl),
      [groupChannelDelete.type]: (
        { groupChannelsList },
        { payload }: ReturnType<typeof groupChannelDelete>,
      ) => ({
        groupChannelsList:
          groupChannelsList?.filter(({ url }) => !payload.channelUrls?.includes(url)) ?? null,
      }),
      [markChatAsRead.type]: (held, { payload }: ReturnType<typeof markChatAsRead>) =>
        change(held, payload.channelUrl, () => ({ unreadCount: 0 })),
      [channelWasRead.type]: (held, { payload }: ReturnType<typeof channelWasRead>) =>
        change(held, payload.channelUrl, ({ readUntil }) => ({
          readUntil: { ...readUntil, [payload.userId]: payload.until },
        })),
    },
  },
);
