import { BuildConfig } from '@/foundation/config/BuildConfig';
import { storage } from '../storage';
import { listen } from './listeners';
import type { Chat } from './types';

export { PAGE_SIZE, type ChatEvent, type Draft } from './types';

/** Whose pushes this device gets. It outlives the session, which may expire while the app is closed. */
const PUSH_OWNER = 'chatPushOwner';

const load = async () => (await import('./createClient')).createClient(BuildConfig.SENDBIRD_APP_ID);
let loaded: ReturnType<typeof load> | undefined;

async function client() {
  if (!BuildConfig.SENDBIRD_APP_ID) throw new Error('SendBird is not initialized');
  return (loaded ??= load());
}

/** The one client of the process, made at its first use. No endpoint hands out a chat token: the id is all it gets. */
export const chat: Chat = {
  connect: async (userId) => (await client()).connect(userId),
  updateProfile: async (profile) => (await client()).updateProfile(profile),
  disconnect: async () => (await loaded)?.disconnect(),
  setInBackground: (isInBackground) =>
    void loaded?.then((made) => made.setInBackground(isInBackground)).catch(() => {}),
  listen,

  async registerPushToken() {
    const made = await client();
    await storage.set(PUSH_OWNER, made.userId());
    await made.registerPushToken();
  },
  async unregisterPushToken() {
    const owner = await storage.get(PUSH_OWNER);
    if (!owner) return;
    const made = await client();
    await made.connect(owner);
    await made.unregisterPushToken();
    await storage.remove(PUSH_OWNER);
  },
  askForAllPushes: async (url) => (await client()).askForAllPushes(url),

  channels: async (nicknameContains) => (await client()).channels(nicknameContains),
  channel: async (url) => (await client()).channel(url),
  createChannel: async (...given) => (await client()).createChannel(...given),
  invite: async (url, userIds) => (await client()).invite(url, userIds),
  setAutoAccept: async (isAutoAccept) => (await client()).setAutoAccept(isAutoAccept),
  setMetadata: async (url, metadata) => (await client()).setMetadata(url, metadata),

  messages: async (url, before) => (await client()).messages(url, before),
  send: async (url, draft) => (await client()).send(url, draft),
  setTyping: async (url, isTyping) => (await client()).setTyping(url, isTyping),
  markRead: async (url) => (await client()).markRead(url),
};
