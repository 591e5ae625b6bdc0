import type { Translations } from '../en';

export const calenderAvailability: Translations['calenderAvailability'] = {
  repitition: 'التكرار',
  none: 'لا يوجد',
  weekly: 'أسبوعيًا',
  daily: 'يوميًا',
  duration: 'المدة',
  clinic: 'المصحة',
  online: 'على الإنترنت',
  delete: 'حذف',
};
