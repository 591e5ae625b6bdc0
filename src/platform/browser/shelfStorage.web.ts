import type { KeyValueStorage } from '../storage/types';
import { phoneStorage } from './phoneStorage.web';

export function shelfStorage(name: 'app' | 'secure'): KeyValueStorage {
  const shelf = phoneStorage(name);
  return {
    get: async (key) => shelf.get(key),
    set: async (key, value) => shelf.set(key, value),
    remove: async (key) => shelf.remove(key),
  };
}
