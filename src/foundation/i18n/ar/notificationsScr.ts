import type { Translations } from '../en';

export const notificationsScr: Translations['notificationsScr'] = {
  open: 'فتح',
  close: 'إغلاق',
  delete: 'حذف',
  markAsUnread: 'تحديد كغير مقروء',
  markAsRead: 'تحديد كمقروء',
  unread: 'غير مقروء',
  read: 'مقروء',
  system: 'النظام',
  appointmentAccepted: 'تم قبول الموعد',
  appointmentRejected: 'تم رفض الموعد',
  appointmentCancelled: 'تم إلغاء الموعد',
  appointmentReferred: 'تمت إحالة الموعد',
  appointmentUpdated: 'تم تحديث الموعد',
  encounterStarted: 'بدأت الجلسة، هل ترغب في الانضمام إليها؟',
  encounterEnded: 'انتهت الجلسة',
  newMessage: 'رسالة جديدة',
  reminder: 'تذكير بالموعد',
  newReq: 'طلب جديد',
};
