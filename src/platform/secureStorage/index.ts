import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { KeyValueStorage } from '../storage/types';

export const secureStorage: KeyValueStorage = {
  get: (key) => getItemAsync(key),
  // A notification can start the app on a locked iPhone. Without a readable token it would open as a guest.
  set: (key, value) => setItemAsync(key, value, { keychainAccessible: AFTER_FIRST_UNLOCK }),
  remove: (key) => deleteItemAsync(key),
};
