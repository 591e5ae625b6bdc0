import type { KeyValueStorage } from '../storage/types';
import { phoneStorage } from './phoneStorage.web';

export function storagePart(name: 'app' | 'secure'): KeyValueStorage {
  const part = phoneStorage(name);
  return {
    get: async (key) => part.get(key),
    set: async (key, value) => part.set(key, value),
    remove: async (key) => part.remove(key),
  };
}
