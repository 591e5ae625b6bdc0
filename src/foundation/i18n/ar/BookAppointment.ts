import type { Translations } from '../en';

export const BookAppointment: Translations['BookAppointment'] = {
  schedule: 'حجز',
  seeDoctors: 'تحدّث إلى طبيب الآن!',
  virtual: 'موعد على الإنترنت',
  clinic: 'موعد في المصحة',
  emergency: 'الطوارئ',
  homeCare: 'الرعاية المنزلية',
  doctorAssistant: 'طبيب مساعد',
  searchSpeciality: 'ابحث عن تخصص',
  searchDoctor: 'ابحث عن طبيب',
  recentlyJoined: 'انضم حديثًا',
  nearestAvailability: 'أقرب وقت متاح',
  price: 'السعر',
  findAnother: 'ابحث عن تاريخ آخر',
  availableClinic: 'متاح في المصحة',
  mentalHealth: 'الصحة النفسية',
  insufficientBalance:
    'رصيدك غير كافٍ لحجز موعد في هذا الوقت. لن تتمكن من إتمام الحجز قبل تعبئة محفظة فيريتا.',
  proceedAnyway: 'المتابعة على أي حال',
  availableOnline: 'متاح على الإنترنت',
};
