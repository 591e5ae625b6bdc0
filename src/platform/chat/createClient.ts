/*
 * Puts the Sendbird SDK behind the app's own chat interface. Requests go through the returned
 * object, which finds channels by their url and turns the SDK's objects into the app's records.
 * Events travel the other way, from the connection and channel handlers to `tell`. The methods
 * share one SDK instance, the `isAway` flag and the `failed` map, so `connect` must come before
 * calls that need a user, and `disconnect` drops what was kept for that user.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import SendbirdChat, {
  ConnectionHandler,
  ConnectionState,
  LocalCacheConfig,
  PushTemplate,
  PushTriggerOption,
  type BaseChannel,
} from '@sendbird/chat';
import { GroupChannelHandler, GroupChannelListOrder, GroupChannelModule } from '@sendbird/chat/groupChannel';
import type { GroupChannel } from '@sendbird/chat/groupChannel';
import type { BaseMessage, FileMessage, MessageRequestHandler, UserMessage } from '@sendbird/chat/message';
import { Platform } from 'react-native';
import type { ChatMessage } from '@/records';
import { network } from '../network';
import { push } from '../push';
import { tell } from './listeners';
import { readTimesOf, toChannel, toMessage, toUser } from './toRecords';
import { PAGE_SIZE, type Chat, type Draft } from './types';

const METADATA_KEYS = ['patientId', 'doctorId', 'appointmentId', 'patientUserId', 'doctorUserId'];
const THUMBNAIL = { maxWidth: 160, maxHeight: 160 };
const CHANNELS_AT_ONCE = 100;
/** The smallest cache that the SDK accepts. `app.config.ts` gives Android's storage room for it. */
const CACHE_MB = 64;
const isIos = Platform.OS === 'ios';

type Sent = UserMessage | FileMessage;
/**
 * `connect` needs just the user id here, and `listen` is left out because events reach the
 * listeners through `tell`.
 */
type Client = Omit<Chat, 'connect' | 'listen'> & { connect(userId: string): Promise<void>; userId(): string };

/**
 * Returns a handler and tells nothing yet, so it can be called while the handlers are being set
 * up.
 */
const tellOpen = (isOpen: boolean) => () => tell({ event: 'connection', isOpen });
const connectionHandler = () =>
  new ConnectionHandler({
    onConnected: tellOpen(true),
    onReconnectSucceeded: tellOpen(true),
    onReconnectStarted: tellOpen(false),
    onConnectionLost: tellOpen(false),
    onDisconnected: tellOpen(false),
  });

/**
 * Channels of other kinds are ignored, since `toChannel` is given group channels.
 */
function tellChannel(channel: BaseChannel) {
  if (channel.isGroupChannel())
    tell({ event: 'channel', channelUrl: channel.url, channel: toChannel(channel) });
}

/**
 * Sends one event for each user in `readTimesOf`, so a channel with two read times gives two
 * events.
 */
function tellReadTimes(channel: GroupChannel) {
  for (const [userId, until] of Object.entries(readTimesOf(channel)))
    tell({ event: 'read', channelUrl: channel.url, userId, until });
}

const channelHandler = () =>
  new GroupChannelHandler({
    onMessageReceived: ({ url }, message) =>
      tell({ event: 'message', channelUrl: url, message: toMessage(message) }),
    onMessageUpdated: ({ url }, message) =>
      tell({ event: 'messageUpdated', channelUrl: url, message: toMessage(message) }),
    onMessageDeleted: ({ url }, messageId) => tell({ event: 'messageDeleted', channelUrl: url, messageId }),
    // The SDK is replacing `onUnreadMemberStatusUpdated` by `onUserMarkedRead`. Telling a read time twice does no harm.
    onUnreadMemberStatusUpdated: tellReadTimes,
    onUserMarkedRead: tellReadTimes,
    onTypingStatusUpdated(channel) {
      // Just the first person typing is named. When nobody types, the id is empty and `typing` is
      // false.
      const userId = channel.getTypingUsers()[0]?.userId ?? '';
      tell({ event: 'typing', channelUrl: channel.url, userId, typing: channel.isTyping });
    },
    onUserJoined: tellChannel,
    onUserReceivedInvitation: tellChannel,
    onMetaDataCreated: tellChannel,
    onMetaDataUpdated: tellChannel,
    onChannelDeleted: (channelUrl) => tell({ event: 'channelDeleted', channelUrl }),
  });

/** No other file loads the SDK. */
export function createClient(appId: string): Client {
  const sdk = SendbirdChat.init({
    appId,
    modules: [new GroupChannelModule()],
    localCacheEnabled: true,
    localCacheConfig: new LocalCacheConfig({ maxSize: CACHE_MB }),
    useAsyncStorageStore: AsyncStorage,
  });
  const isOpen = () => sdk.connectionState === ConnectionState.OPEN;
  const channelAt = (url: string) => sdk.groupChannel.getChannel(url);
  let isAway = false;
  // Reconnects when the network returns, but not in the background, before a user is known, or
  // while the socket is open.
  network.watch((online) => online && !isAway && sdk.currentUser && !isOpen() && sdk.reconnect());

  /**
   * The messages that could not be sent, by their keys. If the same one is sent again, the service knows it by the
   * request id of its first try.
   */
  const failed = new Map<string, Sent>();
  // Finds the key under which the app knows a message. A text carries it in `data`. A file has
  // empty `data`, so its request id is looked up among the failed ones: if draft `a` failed with
  // request id `r1`, a message with `r1` gets the key `a`. Without a match the key is undefined.
  function withKey(message: BaseMessage): ChatMessage {
    const tried = [...failed].find(([, { reqId }]) => reqId === (message as Sent).reqId);
    return { ...toMessage(message), key: message.data || tried?.[0] };
  }

  function startSending(channel: GroupChannel, { key, text, file }: Draft): MessageRequestHandler {
    // A resendable message goes out again as the same message, which keeps its request id. One
    // that is not resendable is sent as a new message.
    const tried = failed.get(key);
    if (tried?.isResendable)
      return tried.isFileMessage() ? channel.resendMessage(tried, file) : channel.resendMessage(tried);
    return file
      ? channel.sendFileMessage({ file: { ...file }, data: '', customType: '', thumbnailSizes: [THUMBNAIL] })
      : // The history gives `data` back, so we know a text by its key even after the app was killed.
        channel.sendUserMessage({ message: text, data: key });
  }

  return {
    userId: () => sdk.currentUser?.userId ?? '',
    async connect(userId) {
      // A repeated sign-in of the same user costs nothing while the socket is open. After a lost
      // connection it goes on and connects again.
      if (isOpen() && sdk.currentUser?.userId === userId) return;
      // Disconnecting may have removed these handlers.
      sdk.addConnectionHandler('app', connectionHandler());
      sdk.groupChannel.addGroupChannelHandler('app', channelHandler());
      await sdk.connect(userId);
      // The state is read from the SDK, so listeners hear of an open connection only if the socket
      // really is open.
      tell({ event: 'connection', isOpen: isOpen() });
    },
    updateProfile: async ({ nickname, imageUrl }) =>
      toUser(await sdk.updateCurrentUserInfo({ nickname, profileUrl: imageUrl ?? '' })),
    async disconnect() {
      // The next user must not resend messages of the one who leaves, nor have keys matched with
      // them.
      failed.clear();
      // The cache is cleared even if disconnecting fails, and the caller still gets that failure.
      await sdk.disconnect().finally(() => sdk.clearCachedData());
    },
    setInBackground(isInBackground) {
      // Set first, because the network watcher and the event below both depend on it.
      isAway = isInBackground;
      if (isAway) sdk.setBackgroundState();
      else sdk.setForegroundState();
      // In the background the socket closes, perhaps without any event. A file that is picked meanwhile must wait.
      tell({ event: 'connection', isOpen: !isAway && isOpen() });
    },

    async registerPushToken() {
      // Without a token there is nothing to register, and the call ends quietly. The token's kind
      // depends on the platform: APNs on iOS, FCM elsewhere.
      const token = await push.getServiceToken();
      if (token && isIos) await sdk.registerAPNSPushTokenForCurrentUser(token);
      else if (token) await sdk.registerFCMPushTokenForCurrentUser(token);
    },
    async unregisterPushToken() {
      const token = await push.getServiceToken();
      if (token && isIos) await sdk.unregisterAPNSPushTokenForCurrentUser(token);
      else if (token) await sdk.unregisterFCMPushTokenForCurrentUser(token);
    },
    // With a url this concerns one channel. Without one it sets the user's general option and the
    // push template together.
    async askForAllPushes(url) {
      const { ALL } = PushTriggerOption;
      if (url) await (await channelAt(url)).setMyPushTriggerOption(ALL);
      else await Promise.all([sdk.setPushTriggerOption(ALL), sdk.setPushTemplate(PushTemplate.ALTERNATIVE)]);
    },

    async channels(nicknameContains) {
      const query = sdk.groupChannel.createMyGroupChannelListQuery({
        includeEmpty: true,
        order: GroupChannelListOrder.LATEST_LAST_MESSAGE,
        limit: CHANNELS_AT_ONCE,
        ...(nicknameContains && { nicknameContainsFilter: nicknameContains }),
      });
      const channels = [];
      // The pages are fetched one after another, as each `next` moves the query on. With 250
      // channels there are three pages: 100, 100 and 50.
      while (query.hasNext) channels.push(...(await query.next()));
      return channels.map((channel) => toChannel(channel));
    },
    async channel(url) {
      // Reads past the cache, so that the channel is current, and fetches the named metadata with
      // it.
      const channel = await sdk.groupChannel.getChannelWithoutCache(url);
      return toChannel(channel, await channel.getMetaData(METADATA_KEYS));
    },
    createChannel: async (invitedUserIds, isDistinct, name) =>
      toChannel(await sdk.groupChannel.createChannel({ invitedUserIds, isDistinct, name })),
    invite: async (url, userIds) => toChannel(await (await channelAt(url)).inviteWithUserIds(userIds)),
    setAutoAccept: async (isAutoAccept) => void (await sdk.setChannelInvitationPreference(isAutoAccept)),
    // The `true` also creates keys that the channel does not have yet; otherwise just existing
    // ones would be updated.
    setMetadata: async (url, metadata) =>
      void (await (await channelAt(url)).updateMetaData({ ...metadata }, true)),

    // Gives a page with the newest message first. Without `before` it starts from a time later
    // than any message. With it, the page holds the messages older than that one, which is itself
    // left out so that it does not appear twice.
    async messages(url, before) {
      const channel = await channelAt(url);
      const page = { prevResultSize: PAGE_SIZE, nextResultSize: 0, reverse: true, includeMetaArray: true };
      const messages = await (before
        ? channel.getMessagesByMessageId(before, { ...page, isInclusive: false })
        : channel.getMessagesByTimestamp(Number.MAX_SAFE_INTEGER, page));
      return messages.map(withKey);
    },
    async send(url, draft) {
      const channel = await channelAt(url);
      return new Promise((resolve, reject) => {
        startSending(channel, draft)
          .onSucceeded((message) => {
            failed.delete(draft.key);
            // The draft's key is put back here, since a file's message does not carry it.
            resolve({ ...toMessage(message), key: draft.key });
          })
          .onFailed((error, message) => {
            // Kept for the next try with this key. If the SDK gives no message, that try starts
            // afresh.
            if (message) failed.set(draft.key, message as Sent);
            reject(error);
          });
      });
    },
    async setTyping(url, isTyping) {
      const channel = await channelAt(url);
      await (isTyping ? channel.startTyping() : channel.endTyping());
    },
    markRead: async (url) => (await channelAt(url)).markAsRead(),
  };
}
