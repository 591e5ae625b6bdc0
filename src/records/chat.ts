import type { UploadAddress } from './healthRecords';
import type { AccountId, ServerDateTime } from './scalars';

export interface ChatUser {
  /** The account's id, as text. */
  userId: string;
  nickname: string;
  imageUrl: string | null;
}
export interface ChatChannelMetadata {
  patientUserId: string;
  doctorUserId: string;
  patientId: string;
  doctorId: string;
  /** The pair's latest approved appointment. Absent on a support channel. */
  appointmentId?: string;
}
/** The one conversation of two people, as one of them sees it. */
export interface ChatChannel {
  url: string;
  name: string;
  members: ChatUser[];
  metadata: Partial<ChatChannelMetadata>;
  lastMessage: ChatMessage | null;
  unreadCount: number;
  /** For each user id, the time up to which that user has read the messages. */
  readUntil: Record<string, number>;
}
export interface ChatFile {
  url: string;
  name: string;
  contentType: string;
}
export interface ChatMessage {
  messageId: number;
  channelUrl: string;
  /** Null for a notice of the service, and where the sender has been deleted. */
  sender: ChatUser | null;
  /** Milliseconds since 1970. */
  createdAt: number;
  text: string;
  file: ChatFile | null;
  /** The sending app's own id for the message, made before the service gave it one. */
  key?: string;
}

/** The requests of the local back end's chat socket: what goes in, what comes out. */
export interface ChatRequests {
  hello: { in: { token: string; nickname: string; imageUrl: string | null }; out: ChatUser };
  channels: { in: { nicknameContains?: string }; out: ChatChannel[] };
  channel: { in: { url: string }; out: ChatChannel };
  createChannel: { in: { userIds: string[]; name: string }; out: ChatChannel };
  setMetadata: { in: { url: string; metadata: Partial<ChatChannelMetadata> }; out: ChatChannel };
  messages: { in: { url: string; before?: number }; out: ChatMessage[] };
  send: { in: { url: string; text: string; file: ChatFile | null; key?: string }; out: ChatMessage };
  uploadAddress: { in: { url: string; contentType: string; name: string }; out: UploadAddress };
  markRead: { in: { url: string }; out: ChatChannel };
  typing: { in: { url: string; typing: boolean }; out: null };
}
export type ChatAnswerFrame = { id: number; ok: unknown } | { id: number; error: string };
export type ChatEventFrame =
  | { event: 'message'; channelUrl: string; message: ChatMessage }
  | { event: 'read'; channelUrl: string; userId: string; until: number }
  | { event: 'typing'; channelUrl: string; userId: string; typing: boolean }
  | { event: 'channel'; channelUrl: string; channel: ChatChannel };

/** The back end keeps a chat of its own for each encounter. */
export interface EncounterSession {
  chatId: number;
}
export interface EncounterChatMessageRequest {
  message: string;
  date: ServerDateTime;
  chatId: number;
}
export interface EncounterChatMessage {
  messageId: number;
  message: string;
  date: ServerDateTime;
  fromUser: AccountId;
}
