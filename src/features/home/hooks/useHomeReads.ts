import { useUnreadCount } from '@/features/notifications/shared/useUnreadCount';
import { useOwnProfile } from '@/features/profiles/shared/useOwnProfile';
import type { Role } from '@/records';
import { useBanners } from './useBanners';
import { useReadyAppointments } from './useReadyAppointments';

/**
 * Reads what both homes show. The reads begin while the logo still covers the app, so the home asks only for
 * what is missing.
 */
export function useHomeReads(role: Role, againAt = 0) {
  const profile = useOwnProfile({ when: 'missing', againAt });
  return {
    profile,
    appointments: useReadyAppointments(role, againAt),
    banners: useBanners(role, profile.data),
    unread: useUnreadCount(),
  };
}
