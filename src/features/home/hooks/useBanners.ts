import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { now } from '@/foundation/clock';
import type { DoctorProfile, Profile, Role } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { isForDoctor, targetGroupOf } from '../rules/audience';
import { banners, offers } from '../state/banners';

/** The banners of the home. They are asked for with each new profile, and the offers with them. */
export function useBanners(role: Role, profile: Profile | null) {
  const dispatch = useDispatch();
  const held = useAppSelector((state) => state.BannersReducer.allBanners) ?? [];
  // Only the first answer is waited for: "there are none" stands while they are read again.
  const isAwaited = useAppSelector(
    ({ BannersReducer: { allBannersProgress: progress } }) =>
      progress.status === 'loading' && !progress.hasData,
  );

  useEffect(() => {
    const group = profile && targetGroupOf(profile, role, now());
    if (!group || (group.userType === 'doctors' && !group.specialityId)) return;
    dispatch(offers.request(group));
    dispatch(banners.request(group));
  }, [dispatch, profile, role]);

  const doctor = role === 'ROLE_DOCTOR' && (profile as DoctorProfile | null);
  return { list: doctor ? held.filter((banner) => isForDoctor(banner, doctor)) : held, isAwaited };
}
