import type { Translations } from '../en';

export const systemNotificationScreen: Translations['systemNotificationScreen'] = {
  unreadNotifications: 'الإشعارات غير المقروءة',
  readNotifications: 'الإشعارات المقروءة',
  systemNotifications: 'إشعارات النظام',
};
