import type { Translations } from '../en';

export const voiceCall: Translations['voiceCall'] = {
  callStatus: 'حالة المكالمة',
  progress: 'المكالمة جارية',
  failed: 'تم رفض المكالمة!',
  ended: 'انتهت المكالمة!',
  confirmed: 'جارٍ الاتصال',
  pending: 'استخدم الرقم المسجّل في الحساب أو أدخل رقمًا آخر',
  noNumber: 'عذرًا، لا يوجد رقم متاح الآن!',
  useNumber: 'استخدام هذا الرقم',
};
