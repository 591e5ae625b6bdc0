import type { Translations } from '../en';

export const profileScreen: Translations['profileScreen'] = {
  vireta: 'فيريتا',
  notification: 'إشعار',
  upcoming: 'القادمة',
  visits: 'الزيارات',
  new: 'جديد',
  totalVisits: 'إجمالي الزيارات',
  noAppointment: 'لا توجد مواعيد حاليًا',
  joinCall: 'انضم للمكالمة',
  appointments: 'المواعيد',
  notifications: 'الإشعارات',
  bookAppointment: 'حجز موعد',
  joinCallButtonText: 'انضم للمكالمة',
  bookInstantAppointment: 'حجز موعد فوري',
  instantAppointment: 'موعد فوري',
  onlineAppointment: 'موعد على الإنترنت',
  bloodSwitchOff: 'أنقذ الأرواح، كن متبرعًا بالدم',
  bloodSwitchOn: 'أنت الآن جاهز لإنقاذ الأرواح',
  nextCard: 'البطاقة التالية',
};
