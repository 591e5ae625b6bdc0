import type { Translations } from '../en';

export const mainNotification: Translations['mainNotification'] = {
  unRead: 'غير المقروءة',
  read: 'المقروءة',
  markAllRead: 'تحديد الكل كمقروء',
  markAllUnread: 'تحديد الكل كغير مقروء',
  deletAllUnread: 'حذف الكل',
  deletAllread: 'حذف الكل',
};
