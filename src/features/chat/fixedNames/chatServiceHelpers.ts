import { chat } from '@/platform/chat';
import type { ChatChannel, ChatChannelMetadata, ChatMessage } from '@/records';
import { connectToChat } from '../state/chatSignIn';
import type { MessageQuery, OutgoingMessage } from '../state/messaging';
import { quietly } from '../state/quietly';
import { sbMoveChatToPriority } from '../state/sbMoveChatToPriority';
import { sbFormatMessages } from './sbFormatMessages';

type Addressed = Pick<ChatChannel, 'url'>;
type Collection = { nicknameContains?: string };

/** The operations of `platform/chat` under other names. */
export const chatServiceHelpers = {
  sbConnect: (sendbirdUserId: string, sendbirdNickname: string, profilePicture?: string | null) =>
    connectToChat({ sendbirdUserId, sendbirdNickname, profilePicture }),
  sbUpdateProfile: (nickname: string, imageUrl: string | null = null) =>
    nickname
      ? chat.updateProfile({ nickname, imageUrl })
      : Promise.reject(new Error('Nickname is required.')),
  sbDisconnect: () => chat.disconnect().then(() => 'success' as const),
  sbRegisterPushToken: () => chat.registerPushToken(),
  sbUnregisterPushToken: () => chat.unregisterPushToken(),
  sbSetNotificationPreferenceAndTemplate: () => chat.askForAllPushes(),
  sbCreateGroupChannel: (userIds: string[], isDistinct: boolean, name: string) =>
    chat.createChannel(userIds, isDistinct, name),
  sbInviteGroupChannel: (userIds: string[], url: string) => chat.invite(url, userIds),
  /** The preference is the user's, for all channels. */
  sbSetChannelInvitationPreference: (_url: string, autoAccept: boolean) =>
    chat.setAutoAccept(autoAccept).then(() => ({ autoAccept })),
  sbSetChannelMetadata: (url: string, metadata: ChatChannelMetadata) => chat.setMetadata(url, metadata),
  sbGetGroupChannel: (url: string) => chat.channel(url),
  sbCreateGroupChannelCollection: (search = ''): Collection => ({
    nicknameContains: search.trim() || undefined,
  }),
  sbGetGroupChannelCollectionList: ({ nicknameContains }: Collection) => chat.channels(nicknameContains),
  sbCreatePreviousMessageListQuery: (channelUrl: string, before?: number): MessageQuery => ({
    channelUrl,
    before,
  }),
  sbGetMessageList: ({ channelUrl, before }: MessageQuery) => chat.messages(channelUrl, before),
  sbSendTextMessage: ({ url }: Addressed, text: string, key: string) => chat.send(url, { key, text }),
  sbSendFileMessage: ({ url }: Addressed, file: OutgoingMessage['file'], key: string) =>
    chat.send(url, { key, text: '', file }),
  sbTypingStart: ({ url }: Addressed) => quietly(chat.setTyping(url, true)),
  sbTypingEnd: ({ url }: Addressed) => quietly(chat.setTyping(url, false)),
  sbAskForChannelPushes: ({ url }: Addressed) => quietly(chat.askForAllPushes(url)),
  sbMarkAsRead: (target: { channel: Addressed } | Pick<ChatMessage, 'channelUrl'>) =>
    quietly(chat.markRead('channel' in target ? target.channel.url : target.channelUrl)),
  sbFormatMessages,
  sbMoveChatToPriority,
};
