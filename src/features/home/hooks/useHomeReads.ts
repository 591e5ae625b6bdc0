import { useUnreadCount } from '@/features/notifications/shared/useUnreadCount';
import { useOwnProfile } from '@/features/profiles/shared/useOwnProfile';
import type { Role } from '@/records';
import { useBanners } from './useBanners';
import { useReadyAppointments } from './useReadyAppointments';

/** What both homes show. What is held already is not asked for: the reads begin beneath the logo. */
export function useHomeReads(role: Role, againAt = 0) {
  const profile = useOwnProfile({ when: 'missing', againAt });
  return {
    profile,
    appointments: useReadyAppointments(role, againAt),
    banners: useBanners(role, profile.data),
    unread: useUnreadCount(),
  };
}
