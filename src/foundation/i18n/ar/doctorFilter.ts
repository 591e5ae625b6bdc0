import type { Translations } from '../en';

export const doctorFilter: Translations['doctorFilter'] = {
  apply: 'تطبيق',
  audio: 'مكالمة صوتية',
  video: 'مكالمة فيديو',
  chat: 'محادثة',
  ModeOfConsultation: 'طريقة الاستشارة',
  MoreThan50: 'أكثر من 50',
  LessThan20: 'أقل من 20',
  price: 'السعر',
  YearsOfExperience: 'سنوات الخبرة',
  moreThen15: 'أكثر من 15',
  filters: 'التصفية',
  filterBy: 'تصفية حسب',
  gender: 'الجنس',
  doctorRating: 'تقييم الطبيب',
  doctorGender: 'جنس الطبيب',
  showResults: 'عرض النتائج',
  clearFilters: 'مسح التصفية',
  rating: 'التقييم',
  notFound: 'لا توجد نتائج',
  from20To50: '20-50',
};
