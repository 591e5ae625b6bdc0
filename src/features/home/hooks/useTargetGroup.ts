import { useAtTime } from '@/foundation/clock';
import { ageAt } from '@/foundation/format/fromNow';
import type { Profile, Role } from '@/records';
import { notYet } from '@/store/useRead';
import { targetGroupOf } from '../rules/audience';

/** Whose banners and offers to ask for, which nobody knows without the profile. */
export function useTargetGroup(profile: Profile | null, role: Role | null) {
  const age = useAtTime((now) => ageAt(now, profile?.dateOfBirth));
  return profile ? targetGroupOf(profile, role, age) : notYet;
}
