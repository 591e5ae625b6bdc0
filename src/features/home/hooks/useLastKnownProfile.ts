import { useEffect, useState } from 'react';
import { parseJson } from '@/foundation/format/parseJson';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import type { Profile } from '@/records';

/** The fresh profile or, until it has come, the device's copy, which is for showing only. */
export function useLastKnownProfile(fresh: Profile | null) {
  const [stored, setStored] = useState<Profile>();
  useEffect(() => {
    deviceStorage.get('profile').then((text) => setStored(parseJson<Profile>(text)), console.warn);
  }, []);
  useEffect(() => {
    if (fresh) deviceStorage.set('profile', JSON.stringify(fresh)).catch(console.warn);
  }, [fresh]);
  return fresh ?? stored ?? null;
}
