import { useRead } from '@/store/useRead';
import { notificationList } from '../state/notifications';

/** The number for the bell. When a push notification arrives, the root screen has the list read again. */
export function useUnreadCount() {
  const { data, reload } = useRead(notificationList, (state) => state.AllNotificationReducer, undefined, {
    when: 'missing',
  });
  return { count: data?.filter(({ seen }) => seen === false).length ?? 0, reload };
}
