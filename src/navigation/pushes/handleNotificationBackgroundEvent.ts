import { notifications } from '@/platform/notifications';
import type { NotificationPress } from '@/platform/notifications/types';
import { openPush } from './pushRouting';

/** A press on one of our own notifications, or on its "Open" or "Close". */
export function handleNotificationBackgroundEvent({ id, action, data }: NotificationPress) {
  notifications.cancel(id);
  if (action !== 'close') openPush(data);
}
