import type { Translations } from '../en';

export const promoCode: Translations['promoCode'] = {
  alreadyUsed: 'تم استخدام هذا الكود من قبل!',
  expired: 'انتهت صلاحية هذا الكود!',
  notApplied: 'لم يُطبَّق الكود. يرجى الاطلاع على الإجمالي مجددًا قبل المتابعة.',
  notValid: 'هذا الكود غير صالح!',
  success: 'تمت إضافة رصيد ترويجي يمكنك استخدامه لحجز هذا الموعد!',
};
