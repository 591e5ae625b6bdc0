import { BuildConfig } from '@/foundation/config/BuildConfig';
import { storage } from '../storage';
import { listen } from './listeners';
import type { Chat } from './types';

export { PAGE_SIZE, type ChatEvent, type Draft } from './types';

/** The storage key for the user whose chat pushes this device gets. It is kept even if his session expires. */
const PUSH_OWNER = 'chatPushOwner';

const load = async () => (await import('./createClient')).createClient(BuildConfig.SENDBIRD_APP_ID);
let loaded: ReturnType<typeof load> | undefined;

async function client() {
  if (!BuildConfig.SENDBIRD_APP_ID) throw new Error('SendBird is not initialized');
  return (loaded ??= load());
}

async function unregisterPushToken() {
  const owner = await storage.get(PUSH_OWNER);
  if (!owner) return;
  const made = await client();
  await made.connect(owner);
  // The next user may have signed in while we were connecting, and must keep their own pushes.
  if (made.userId() !== owner) return;
  await made.unregisterPushToken();
  if ((await storage.get(PUSH_OWNER)) === owner) await storage.remove(PUSH_OWNER);
}

/** After a sign-out without a connection, the last user's messages are still pushed to this device. This ends it. */
async function endPushesOfAnotherThan(userId: string) {
  const [owner, made] = await Promise.all([storage.get(PUSH_OWNER), client()]);
  if (!owner || owner === userId || made.userId() === userId) return;
  await unregisterPushToken().finally(made.disconnect);
}
let handover: Promise<void> | undefined;

/** The process has one client, made at its first use. Users sign in by id, as no endpoint hands out a chat token. */
export const chat: Chat = {
  async connect(userId) {
    const made = await client();
    await (handover ??= endPushesOfAnotherThan(userId)
      .catch(() => console.warn("The last user's chat pushes were not ended"))
      .finally(() => (handover = undefined)));
    await made.connect(userId);
  },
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
  unregisterPushToken,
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
