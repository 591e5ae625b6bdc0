import type { Translations } from '../en';

export const registerDetails: Translations['registerDetails'] = {
  registerUsing: 'أو سجّل عبر...',
  orRegister: 'أو أنشئ حسابًا',
  firstName: 'الاسم الأول',
  lastName: 'اسم العائلة',
  dateOfBirth: 'تاريخ الميلاد',
  gender: 'الجنس',
  selectGender: 'اختر الجنس',
  male: 'الذكر',
  female: 'أنثى',
};
