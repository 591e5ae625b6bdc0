import type { Translations } from '../en';

export const Generic: Translations['Generic'] = {
  success: 'تم تنفيذ طلبك بنجاح.',
  error: 'تعذّر تنفيذ طلبك. يرجى المحاولة مرة أخرى لاحقًا.',
  refresh: 'تحديث',
  noConnectionTitle: 'انقطع الاتصال!',
  noInternetMsg: 'انقطع اتصالك بالخادم. تحقق من اتصالك بالإنترنت وحاول مرة أخرى.',
  searchHere: 'ابحث هنا',
  select: 'اختر',
  needHelp: 'هل تحتاج إلى مساعدة؟',
  noInternet: 'لا يوجد اتصال بالإنترنت',
  connected: 'متصل',
  disconnected: 'غير متصل',
  connectionStatus: 'حالة الاتصال',
  congratulation: 'تهانينا',
  soon: 'قريبًا',
  showPassword: 'إظهار كلمة المرور',
  hidePassword: 'إخفاء كلمة المرور',
};
