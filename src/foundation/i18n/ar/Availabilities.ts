import type { Translations } from '../en';

export const Availabilities: Translations['Availabilities'] = {
  selectTime: 'اختر الوقت',
  selectedDate: 'التاريخ المحدد',
  selectedTime: 'الوقت المحدد',
  noAvailabilities: 'لا توجد أوقات متاحة في هذا اليوم',
  availabilities: 'لا توجد أوقات متاحة',
  date: 'التاريخ',
};
