/** One helper for each operation of the chat service. None holds state. */
import { sessionToken } from '@/foundation/storage/sessionToken';
import { chat, type Draft } from '@/platform/chat';
import type { ChatChannel, ChatChannelMetadata } from '@/records';

/**
 * The helpers below need only the address, so a caller can pass a whole channel or a bare `{ url
 * }`.
 */
type Addressed = Pick<ChatChannel, 'url'>;

/**
 * Holds just the search, not the channels found: `sbGetGroupChannelCollectionList` makes the
 * request from it.
 */
export interface GroupChannelCollection {
  nicknameContains?: string;
}

/** The page that ends before this message; without one, the newest. */
export interface PreviousMessageQuery {
  channelUrl: string;
  before?: number;
}

/**
 * Refuses only the empty string; a single space passes. Its callers are async, so the error
 * reaches them as a rejected promise and not as a throw.
 */
function demand(value: string, name: string) {
  if (!value) throw new Error(`${name} is required.`);
}

export async function sbUpdateProfile(nickname: string, imageUrl?: string | null) {
  demand(nickname, 'Nickname');
  return chat.updateProfile({ nickname, imageUrl: imageUrl ?? null });
}

/**
 * Both checks come before the connection, so a missing nickname does not leave a user connected
 * without a profile. The token's getter is handed over uncalled, and the profile is sent only once
 * the connection stands.
 */
export async function sbConnect(userId: string, nickname: string, imageUrl?: string | null) {
  demand(userId, 'UserID');
  demand(nickname, 'Nickname');
  await chat.connect(userId, sessionToken.get);
  return sbUpdateProfile(nickname, imageUrl);
}

/**
 * Resolves to the word 'success', as `chatSignOut` does; a failed disconnection still rejects.
 */
export const sbDisconnect = () => chat.disconnect().then(() => 'success' as const);
export const sbRegisterPushToken = () => chat.registerPushToken();
export const sbUnregisterPushToken = () => chat.unregisterPushToken();
export const sbSetNotificationPreferenceAndTemplate = () => chat.askForAllPushes();

export const sbCreateGroupChannel = (userIds: string[], isDistinct: boolean, name: string) =>
  chat.createChannel(userIds, isDistinct, name);
/**
 * The users come first here but second in `chat.invite`, so keep the swap when changing either.
 */
export const sbInviteGroupChannel = (userIds: string[], url: string) => chat.invite(url, userIds);
/** The preference is the user's, for all channels. */
export const sbSetChannelInvitationPreference = (_url: string, isAutoAccept: boolean) =>
  chat.setAutoAccept(isAutoAccept).then(() => ({ autoAccept: isAutoAccept }));
export const sbSetChannelMetadata = (url: string, metadata: ChatChannelMetadata) =>
  chat.setMetadata(url, metadata);
export const sbGetGroupChannel = (url: string) => chat.channel(url);
/**
 * Makes no request. ' Ana ' becomes 'Ana', while a search of spaces alone becomes undefined, so
 * that no name filter is passed on.
 */
export const sbCreateGroupChannelCollection = (search = ''): GroupChannelCollection => ({
  nicknameContains: search.trim() || undefined,
});
export const sbGetGroupChannelCollectionList = ({ nicknameContains }: GroupChannelCollection) =>
  chat.channels(nicknameContains);

export const sbCreatePreviousMessageListQuery = (
  channelUrl: string,
  before?: number,
): PreviousMessageQuery => ({ channelUrl, before });
/**
 * The query does not move on by itself: for an older page, make a new one with another `before`.
 */
export const sbGetMessageList = ({ channelUrl, before }: PreviousMessageQuery) =>
  chat.messages(channelUrl, before);
/**
 * The caller chooses the key. Unlike the typing and read marks below, the promise is returned, so
 * the caller learns of a failure.
 */
export const sbSendTextMessage = ({ url }: Addressed, text: string, key: string) =>
  chat.send(url, { key, text });
/**
 * A draft has a text even when it carries a file, so the text is sent empty.
 */
export const sbSendFileMessage = ({ url }: Addressed, file: NonNullable<Draft['file']>, key: string) =>
  chat.send(url, { key, text: '', file });

/** Nobody waits for these, and nothing is lost with them. */
const quietly = (request: Promise<void>) => void request.catch(() => {});

export const sbTypingStart = ({ url }: Addressed) => quietly(chat.setTyping(url, true));
export const sbTypingEnd = ({ url }: Addressed) => quietly(chat.setTyping(url, false));
export const sbAskForChannelPushes = ({ url }: Addressed) => quietly(chat.askForAllPushes(url));
/**
 * Takes a channel or its bare address. If an object has both, the channel's own address is used.
 */
export const sbMarkAsRead = (target: { channel: Addressed } | { channelUrl: string }) =>
  quietly(chat.markRead('channel' in target ? target.channel.url : target.channelUrl));
