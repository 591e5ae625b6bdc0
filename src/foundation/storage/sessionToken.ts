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

export const sessionToken = {
  get: async () => (await secureStorage.get(KEY)) || moveFromPlainStorage(),
  set: (token: string) => secureStorage.set(KEY, token),
  async remove() {
    await Promise.all([storage.remove(KEY), secureStorage.remove(KEY)]);
  },
};
