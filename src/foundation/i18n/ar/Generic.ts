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
  dismiss: 'إخفاء',
  loading: 'جارٍ التحميل',
  goBack: 'العودة',
  pinned: 'مثبّت',
  unreadablePicture: 'تعذّرت قراءة هذه الصورة. يرجى اختيار صورة أخرى.',
  profilePicture: 'الصورة الشخصية',
  cameraRefused: 'يرجى السماح للتطبيق باستخدام الكاميرا من إعدادات هاتفك.',
  outcomeUnknown:
    'لم نتمكن من معرفة ما إذا كان طلبك قد نُفّذ. تحقق من اتصالك بالإنترنت وحاول مرة أخرى، ولن يُنفَّذ مرتين.',
};
