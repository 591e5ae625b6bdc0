import { jwtDecode } from 'jwt-decode';
import { Endpoints, usableRecord } from '@/foundation/api';
import { getRequestData, saveDeviceTokenToDB } from '@/foundation/api/AuthApi';
import { t } from '@/foundation/i18n';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import type { AccountClaims, LoginResponse, Profile, Role } from '@/records';

async function keepOnDevice(token: string, claims: AccountClaims, profile: Profile) {
  try {
    await sessionToken.set(token);
    await deviceStorage.set('profile', JSON.stringify(profile));
    // We store this key last, because start-up takes it to mean "signed in".
    await deviceStorage.set('accountInfo', JSON.stringify(claims));
  } catch {
    await Promise.allSettled([sessionToken.remove(), deviceStorage.remove('profile')]);
    throw t('Generic:phoneFull');
  }
}

/** Opens a session on this device with the server's answer to a sign-in. If it throws, it leaves nothing stored. */
export async function keepSession(reply: LoginResponse): Promise<{ role: Role }> {
  const claims = jwtDecode<AccountClaims>(reply.id_token);
  const isPatient = claims.auth === 'ROLE_PATIENT';
  if (!isPatient && claims.auth !== 'ROLE_DOCTOR') throw new Error('no role found');

  const profileUrl = isPatient ? Endpoints.FETCH_PATIENT_PROFILE_URL : Endpoints.FETCH_DOCTOR_PROFILE_URL;
  const profile = usableRecord('user', await getRequestData<Profile>(profileUrl, reply.id_token));
  await keepOnDevice(reply.id_token, claims, profile);
  void saveDeviceTokenToDB(reply);
  return { role: claims.auth };
}
