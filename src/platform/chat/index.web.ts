/*
 * Offers the chat interface over a `Connection` to the back end. `connect` makes the connection
 * for a user and token, and the other requests go through `connected`, which throws while there is
 * none. Files are uploaded separately before the message that names them, and events reach
 * listeners through `listen`.
 */
import type { ChatFile } from '@/records';
import { documentPicker, type PickedFile } from '../documentPicker';
import { Connection } from './Connection.web';
import { listen } from './listeners';
import type { Chat } from './types';

export { PAGE_SIZE, type ChatEvent, type Draft } from './types';

/** How often we repeat that somebody is typing. The back end forgets it after five seconds. */
const RENEW_TYPING_MS = 2000;

let connection: Connection | undefined;
/**
 * The last typing notice that was sent, or undefined once typing has ended.
 */
let typing: { url: string; since: number } | undefined;

function connected() {
  if (!connection) throw new Error('Nobody is signed in to the chat');
  return connection;
}

/**
 * Asks for an upload address, puts the content there and returns the record for the message. A
 * refused upload throws, so no message is sent without its file.
 */
async function upload(sender: Connection, channelUrl: string, file: PickedFile): Promise<ChatFile> {
  const { name, type: contentType } = file;
  const { url } = await sender.ask('uploadAddress', { url: channelUrl, name, contentType });
  const body = await documentPicker.contentOf(file);
  const { ok } = await fetch(url, { method: 'PUT', body, headers: { 'Content-Type': contentType } });
  if (!ok) throw new Error('The file was not taken');
  return { url, name, contentType };
}

const nothingToDo = async () => {};

/**
 * The local back end's stand-in for the chat service. It needs no push tokens, and whoever is invited is a
 * member at once.
 */
export const chat: Chat = {
  async connect(userId, sessionToken) {
    const token = await sessionToken();
    if (!token) throw new Error('Nobody is signed in');
    // A second call with the same user and token shares the connection and waits for the same
    // `opened`. A new token replaces it even for the same user.
    if (connection?.userId !== userId || connection.token !== token) {
      connection?.end();
      connection = new Connection(userId, token);
    }
    const own = connection;
    await own.opened.catch((failure) => {
      own.end();
      // Another sign-in may have replaced the connection during the wait, and that one must stay.
      if (connection === own) connection = undefined;
      throw failure;
    });
  },
  // The request that signs in also changes the profile, so it needs the token again.
  updateProfile: async (profile) => connected().ask('hello', { ...profile, token: connected().token }),
  async disconnect() {
    connection?.end();
    connection = undefined;
  },
  // A hidden window keeps its socket.
  setInBackground() {},
  listen,

  registerPushToken: nothingToDo,
  unregisterPushToken: nothingToDo,
  askForAllPushes: nothingToDo,

  channels: async (nicknameContains) => connected().ask('channels', { nicknameContains }),
  channel: async (url) => connected().ask('channel', { url }),
  createChannel: async (userIds, _isDistinct, name) => connected().ask('createChannel', { userIds, name }),
  // There is nobody to add here, so it just returns the channel as it is.
  invite: (url) => chat.channel(url),
  setAutoAccept: nothingToDo,
  setMetadata: async (url, metadata) => void (await connected().ask('setMetadata', { url, metadata })),

  messages: async (url, before) => connected().ask('messages', { url, before }),
  async send(url, { key, text, file }) {
    // We keep to this connection, because somebody else may sign in during the upload.
    const sender = connected();
    return sender.ask('send', { url, key, text, file: file ? await upload(sender, url, file) : null });
  },
  async setTyping(url, isTyping) {
    // After a notice at 0 ms, one at 1500 ms is skipped and one at 2000 ms is sent. Another
    // channel, or a stop in between, lets the next notice through at once.
    if (isTyping && typing?.url === url && Date.now() < typing.since + RENEW_TYPING_MS) return;
    typing = isTyping ? { url, since: Date.now() } : undefined;
    await connected().ask('typing', { url, typing: isTyping });
  },
  markRead: async (url) => void (await connected().ask('markRead', { url })),
};
