import type { Translations } from '../en';

export const changePhone: Translations['changePhone'] = {
  phoneUpdated: 'تم تحديث رقم الهاتف بنجاح',
  phoneError: 'تعذّر تحديث رقم الهاتف',
  incompleteProfile: 'الملف الشخصي غير مكتمل',
  invalidPhone: 'يرجى إدخال رقم هاتف صحيح وإكمال ملفك الشخصي لحجز موعد',
  askLater: 'ذكّرني لاحقًا',
  ok: 'حسنًا',
  countryCode: 'رمز الدولة',
};
