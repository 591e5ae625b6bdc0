import type { Translations } from '../en';

export const DoctorsListing: Translations['DoctorsListing'] = {
  selectDoctor: 'اختر الطبيب',
  selectDate: 'اختر التاريخ',
  noAvailability: 'لا توجد أوقات متاحة هذا الشهر',
  sortBy: 'ترتيب حسب',
};
