import type { Translations } from '../en';

export const notificationCard: Translations['notificationCard'] = {
  markAsRead: 'تحديد كمقروء',
  markAsUnread: 'تحديد كغير مقروء',
  open: 'فتح',
  delete: 'حذف',
};
