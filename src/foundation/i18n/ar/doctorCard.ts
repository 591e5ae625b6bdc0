import type { Translations } from '../en';

export const doctorCard: Translations['doctorCard'] = {
  viewProfile: 'عرض الملف الشخصي',
  bookAppointment: 'حجز موعد',
  none: 'لا يوجد',
  experience: 'الخبرة',
  years: ' السنة ',
  join: 'انضمام',
  waitingList: 'قائمة الانتظار:',
  country: 'الدولة',
};
