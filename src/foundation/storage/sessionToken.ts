import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';

const KEY = 'authenticationToken';

/** Earlier versions kept the token in plain storage. */
async function moveFromPlainStorage() {
  const token = await storage.get(KEY);
  if (!token) return null;
  await secureStorage.set(KEY, token);
  await storage.remove(KEY);
  return token;
}

const read = async () => (await secureStorage.get(KEY)) || moveFromPlainStorage();

/** The removal that is under way or has failed: keychains are slow. Until one succeeds, nobody gets the token. */
let removal: Promise<unknown> | undefined;

function removeAfter(lastUse: Promise<unknown>) {
  const started = lastUse.then(async () => {
    await Promise.all([storage.remove(KEY), secureStorage.remove(KEY)]);
    if (removal === started) removal = undefined;
  });
  return (removal = started);
}

export const sessionToken = {
  get: async () => (removal ? null : read()),
  async set(token: string) {
    await removal?.catch(() => {});
    await secureStorage.set(KEY, token);
    removal = undefined;
  },
  remove: () => removeAfter(Promise.resolve()),
  /** Removes the token and gives it out one last time, to tell the server of the sign-out. */
  async take() {
    const token = read().catch(() => null);
    await removeAfter(token).catch(() => console.warn('The session token was not removed'));
    return token;
  },
};
