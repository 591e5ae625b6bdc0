import type { Translations } from '../en';

export const Screen: Translations['Screen'] = {
  patientHealthRecords: 'السجلات الصحية للمريض',
  book: 'احجز',
  appointment: 'الموعد',
  home: 'الرئيسية',
  more: 'المزيد',
  moreFeatures: 'المزيد من الخدمات',
  appointmentDetails: 'تفاصيل الموعد',
  offers: 'العروض',
  myConversations: 'محادثاتي',
  medicalSupport: 'الدعم الطبي',
};
