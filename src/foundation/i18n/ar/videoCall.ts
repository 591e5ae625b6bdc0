import type { Translations } from '../en';

export const videoCall: Translations['videoCall'] = {
  mute: 'كتم الصوت',
  unmute: 'إلغاء كتم الصوت',
  cameraOff: 'إيقاف الكاميرا',
  cameraOn: 'تشغيل الكاميرا',
  switchCamera: 'تبديل الكاميرا',
  ownPicture: 'صورتك',
  otherPicture: 'صورة الطرف الآخر',
  enlarge: 'تكبير',
  muteOther: 'كتم صوت الطرف الآخر',
  unmuteOther: 'سماع الطرف الآخر',
  hideOther: 'إخفاء صورة الطرف الآخر',
  showOther: 'إظهار صورة الطرف الآخر',
  isConnecting: 'جارٍ توصيلك بالمكالمة',
  isHere: 'في المكالمة الآن',
  isAwaited: 'خارج المكالمة حتى الآن',
  hasGone: 'خارج المكالمة الآن',
};
