import type { Profile } from '@/records';
import { parseJson } from '../format/parseJson';
import { deviceStorage } from './deviceStorage';

/** The account that is signed in on this device. The stored profile names it, which a token need not do. */
export async function sessionOwner() {
  const id = parseJson<Partial<Profile>>(await deviceStorage.get('profile'))?.user?.id;
  return id == null ? undefined : String(id);
}
