import type { Translations } from '../en';

export const Alert: Translations['Alert'] = {
  warning: 'تحذير',
  warning1: '⚠️ تحذير',
  success: 'تم بنجاح',
  success1: '✅ تم بنجاح',
  error: 'خطأ',
  error1: '❌ خطأ',
  delete: 'هل أنت متأكد من الحذف؟',
  deleteAll: 'هل أنت متأكد من حذف الكل؟',
  readAll: 'هل أنت متأكد من تحديد الكل كمقروء؟',
  unreadAll: 'هل أنت متأكد من تحديد الكل كغير مقروء؟',
  cancel: 'إلغاء',
  confirm: 'تأكيد',
  ok: 'حسنًا',
};
