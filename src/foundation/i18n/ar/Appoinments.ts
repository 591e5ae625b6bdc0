import type { Translations } from '../en';

export const Appoinments: Translations['Appoinments'] = {
  symptoms: 'الأعراض',
  diagnosis: 'التشخيص',
  prescription: 'الوصفة الطبية',
  notes: 'الملاحظات',
  followUpInstructions: 'تعليمات المتابعة',
  myClinic: 'مصحاتي',
  viewAllClinics: 'عرض جميع المصحات',
  applyClinic: 'طلب الانضمام إلى مصحة',
  join: 'انضمام',
  apply: 'تقديم طلب',
};
