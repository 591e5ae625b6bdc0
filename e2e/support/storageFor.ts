import { jwtDecode } from 'jwt-decode';
import type { LangKey } from '@/records';
import type { Backend } from '../../backend/startBackend';
import { tokenOf, type Account } from './apiOf';

export interface StorageOptions {
  /** Starts with this account's session stored, and waits for its tabs. Without it, a guest's. */
  as?: Account;
  /** Starts with empty storage, and waits for nothing. */
  firstLaunch?: boolean;
  /** Further keys of the device's storage. */
  stored?: Record<string, string>;
}

/** What lies in a phone's plain and secure storage when the app starts. */
export type PhoneStorage = Record<'app' | 'secure', Record<string, string>>;

export async function storageFor(
  backend: Backend,
  language: LangKey,
  { as, firstLaunch, stored }: StorageOptions,
): Promise<PhoneStorage> {
  if (firstLaunch) return { app: {}, secure: {} };
  const token = as && (await tokenOf(backend, as));
  const session = token && { accountInfo: JSON.stringify(jwtDecode(token)) };
  return {
    app: { lang: language, isAppOpenFirstTime: 'true', ...session, ...stored },
    secure: token ? { authenticationToken: token } : {},
  };
}
