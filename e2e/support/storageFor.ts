import { jwtDecode } from 'jwt-decode';
import type { AccountClaims, LangKey, Profile } from '@/records';
import type { Backend } from '../../backend/startBackend';
import { apiOf, tokenOf, type Account } from './apiOf';

export interface StorageOptions {
  /** The phone starts signed in as this account. Without an account it is a guest's. */
  as?: Account;
  /** The phone starts with empty storage. `openPhone` then does not wait for any page. */
  firstLaunch?: boolean;
  /** Further keys of the device's storage. */
  stored?: Record<string, string>;
}

/** What lies in a phone's plain and secure storage when the app starts. */
export type PhoneStorage = Record<'app' | 'secure', Record<string, string>>;

/**
 * Nearly every journey starts on a home page, which its guided
 * tour would cover. "false" in `stored` brings that tour back.
 */
const HOME_TOURS_SEEN = { PatientProfileOverlay: 'true', DoctorProfileOverlay: 'true' };

/**
 * The session of somebody who has used this phone before. His account already has the phone's language, or the home
 * page would save it in the middle of a journey.
 */
async function sessionOf(backend: Backend, account: Account, token: string, langKey: LangKey) {
  const api = apiOf(backend);
  const claims = jwtDecode<AccountClaims>(token);
  const [read, update] =
    claims.auth === 'ROLE_PATIENT'
      ? ['/api/patient/profile/', '/api/patient/update/']
      : ['/api/doctor/fullProfile', '/api/doctor/update'];
  let profile = await api<Profile>(account, 'GET', read);
  if (profile.user.langKey !== langKey)
    profile = await api(account, 'PUT', update, { ...profile, user: { ...profile.user, langKey } });
  return { accountInfo: JSON.stringify(claims), profile: JSON.stringify(profile) };
}

export async function storageFor(
  backend: Backend,
  language: LangKey,
  { as, firstLaunch, stored }: StorageOptions,
): Promise<PhoneStorage> {
  if (firstLaunch) return { app: {}, secure: {} };
  const token = as && (await tokenOf(backend, as));
  const session = token && (await sessionOf(backend, as, token, language));
  return {
    app: { lang: language, isAppOpenFirstTime: 'true', ...HOME_TOURS_SEEN, ...session, ...stored },
    secure: token ? { authenticationToken: token } : {},
  };
}
