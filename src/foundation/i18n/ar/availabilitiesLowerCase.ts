import type { Translations } from '../en';

export const availabilities: Translations['availabilities'] = {
  selectedDate: 'التاريخ المحدد: ',
  selectedTime: 'الوقت المحدد: ',
  pushNotification: 'إشعارات الهاتف',
  emailNotification: 'إشعارات البريد الإلكتروني',
  changePassword: 'تغيير كلمة المرور',
  save: 'حفظ',
};
