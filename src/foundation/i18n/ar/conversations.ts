import type { Translations } from '../en';

export const conversations: Translations['conversations'] = {
  you: 'أنت',
  typeMessage: 'اكتب رسالة',
  cannotSendMessage: 'لا يمكنك إرسال رسائل في هذه المحادثة',
  markAsRead: 'تحديد كمقروء',
  markAsUnRead: 'تحديد كغير مقروء',
  searchByProvider: 'البحث باسم الطبيب',
  searchByPatient: 'البحث باسم المريض',
  activeConversations: 'المحادثات النشطة',
  inActiveConversations: 'المحادثات غير النشطة',
  noConversationsYet: 'لم تبدأ\nأي محادثة بعد',
  image: 'صورة',
  video: 'فيديو',
  file: 'ملف',
};
