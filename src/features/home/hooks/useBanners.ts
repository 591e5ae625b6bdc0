import type { DoctorProfile, Profile, Role } from '@/records';
import { notYet, useRead } from '@/store/useRead';
import { isForDoctor } from '../rules/audience';
import { banners, offers } from '../state/banners';
import { useTargetGroup } from './useTargetGroup';

/** The banners of the home. They are asked for with each new profile, and the offers with them. */
export function useBanners(role: Role, profile: Profile | null) {
  const group = useTargetGroup(profile, role);
  const doctor = role === 'ROLE_DOCTOR' && (profile as DoctorProfile | null);
  const wanted = group !== notYet && (!doctor || group.specialityId) ? group : notYet;
  const withProfile = { when: 'missing', againAt: profile } as const;
  const read = useRead(banners, (state) => state.BannersReducer, wanted, withProfile);
  useRead(offers, (state) => state.BannersReducer, wanted, withProfile);

  const held = read.data ?? [];
  return {
    list: doctor ? held.filter((banner) => isForDoctor(banner, doctor)) : held,
    // We wait for the first answer only. If there were no banners, that still holds while they are read again.
    isAwaited: read.loading && !read.data,
  };
}
