import type { Translations } from '../en';

export const titles: Translations['titles'] = {
  Search: 'البحث',
  Profile: 'الملف الشخصي',
  Appointments: 'المواعيد',
  BookAppointment: 'حجز موعد',
  DoctorProfile: 'ملف الطبيب',
  encounter: 'الجلسة',
  offers: 'العروض',
};
