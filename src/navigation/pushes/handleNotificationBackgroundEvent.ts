import { notifications } from '@/platform/notifications';
import type { NotificationPress } from '@/platform/notifications/types';
import { openPush } from './pushRouting';

/** Handles a press on a notification, or on its button "Open" or "Close". */
export function handleNotificationBackgroundEvent({ id, action, data }: NotificationPress) {
  notifications.cancel(id);
  if (action !== 'close') openPush(data);
}
