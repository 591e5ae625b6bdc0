import { useRead } from '@/store/useRead';
import { notificationList } from '../state/notifications';

/** The number for the bell. The root screen has the list read again after every push: nobody else need listen. */
export function useUnreadCount() {
  const { data, reload } = useRead(notificationList, (state) => state.AllNotificationReducer, undefined, {
    when: 'missing',
  });
  return { count: data?.filter(({ seen }) => seen === false).length ?? 0, reload };
}
