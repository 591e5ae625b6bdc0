import type { ChatChannel, ChatChannelMetadata, ChatEventFrame, ChatMessage, ChatUser } from '@/records';
import type { PickedFile } from '../documentPicker/types';

export type ChatEvent =
  | ChatEventFrame
  | { event: 'channelDeleted'; channelUrl: string }
  | { event: 'messageUpdated'; channelUrl: string; message: ChatMessage }
  | { event: 'messageDeleted'; channelUrl: string; messageId: number }
  /** What happens while the connection is closed is not told afterwards. */
  | { event: 'connection'; isOpen: boolean };

export interface Draft {
  /** Sending the same key again makes no second message. */
  key: string;
  text: string;
  file?: PickedFile;
}

/** The chat service, for one user at a time. It connects again by itself when the connection drops. */
export interface Chat {
  /** Does nothing when this user is connected. Only the local back end asks for the session token. */
  connect(userId: string, sessionToken: () => Promise<string | null>): Promise<void>;
  updateProfile(profile: Omit<ChatUser, 'userId'>): Promise<ChatUser>;
  /** Disconnects, and deletes all that the device has kept of the user's chats. */
  disconnect(): Promise<void>;
  setInBackground(isInBackground: boolean): void;
  /** Hears the events of all the user's channels. Returns the function that stops listening. */
  listen(listener: (event: ChatEvent) => void): () => void;

  registerPushToken(): Promise<void>;
  /** Works without a connected user too, as when a session has expired while the app was closed. */
  unregisterPushToken(): Promise<void>;
  askForAllPushes(channelUrl?: string): Promise<void>;

  /** The channel with the latest message comes first. The metadata may be missing. */
  channels(nicknameContains?: string): Promise<ChatChannel[]>;
  channel(url: string): Promise<ChatChannel>;
  createChannel(userIds: string[], isDistinct: boolean, name: string): Promise<ChatChannel>;
  invite(url: string, userIds: string[]): Promise<ChatChannel>;
  setAutoAccept(isAutoAccept: boolean): Promise<void>;
  setMetadata(url: string, metadata: ChatChannelMetadata): Promise<void>;

  /** At most `PAGE_SIZE`, the newest first, all older than the message `before`. */
  messages(url: string, before?: number): Promise<ChatMessage[]>;
  /** Resolves once the service has the message. */
  send(url: string, draft: Draft): Promise<ChatMessage>;
  setTyping(url: string, isTyping: boolean): Promise<void>;
  markRead(url: string): Promise<void>;
}

export const PAGE_SIZE = 30;
