import type { Profile } from '@/records';
import { parseJson } from '../format/parseJson';
import { deviceStorage } from './deviceStorage';

/** The account that is signed in on this device. By its profile, since a token need not name it. */
export async function sessionOwner() {
  const id = parseJson<Partial<Profile>>(await deviceStorage.get('profile'))?.user?.id;
  return id == null ? undefined : String(id);
}
