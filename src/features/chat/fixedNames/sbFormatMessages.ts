import type { ChatMessage } from '@/records';
import { kindOf } from '../state/kindOf';

interface ChatViewMessage extends ChatMessage {
  _id: string;
  /** The text, or the address of a file that is neither picture nor video. */
  text: string;
  /** The address of an attached picture or video, else empty. */
  image: string;
  video: string;
  user: { _id: string; name: string; avatar: string | null };
  sent: boolean;
  /** The other person has read it. */
  received: boolean;
}

function formatMessage(message: ChatMessage, readUntil = -1): ChatViewMessage {
  const { messageId, sender, file, createdAt, text } = message;
  const addressIf = (kind: string) => (file && kindOf(file) === kind ? file.url : '');
  return {
    ...message,
    text: addressIf('file') || text,
    _id: String(messageId),
    image: addressIf('image'),
    video: addressIf('video'),
    user: { _id: sender?.userId ?? '', name: sender?.nickname ?? '', avatar: sender?.imageUrl ?? null },
    sent: true,
    received: createdAt <= readUntil,
  };
}

/** `readUntil`: the time up to which the other person has read. */
export const sbFormatMessages = (messages?: ChatMessage[], readUntil?: number) =>
  messages?.map((message) => formatMessage(message, readUntil));
