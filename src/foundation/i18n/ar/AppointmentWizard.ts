import type { Translations } from '../en';

export const AppointmentWizard: Translations['AppointmentWizard'] = {
  next: 'التالي',
  finish: 'إنهاء',
  back: 'رجوع',
  time: 'الوقت',
  detail: 'التفاصيل',
  selectType: 'اختر النوع',
  payNow: 'ادفع الآن',
  payNowPromo: 'ادفع الآن بالرصيد الترويجي',
  payLater: 'ادفع لاحقًا',
  progress: 'مراحل التقدّم',
};
