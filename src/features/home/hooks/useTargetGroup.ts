import { useAtTime } from '@/foundation/clock';
import { ageAt } from '@/foundation/format/fromNow';
import type { Profile, Role } from '@/records';
import { notYet } from '@/store/useRead';
import { targetGroupOf } from '../rules/audience';

/** The group whose banners and offers we ask for. Without the profile it is not known yet. */
export function useTargetGroup(profile: Profile | null, role: Role | null) {
  const age = useAtTime((now) => ageAt(now, profile?.dateOfBirth));
  return profile ? targetGroupOf(profile, role, age) : notYet;
}
