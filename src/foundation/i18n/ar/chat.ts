import type { Translations } from '../en';

export const chat: Translations['chat'] = {
  notStarted: 'لم تبدأ محادثتك بعد. يرجى الانتظار حتى يحين وقت موعدك.',
  timeEnded: 'انتهى وقت محادثتك!',
  keepChatting: 'متابعة المحادثة',
  extensionCost: 'تكلفة تمديد هذه المحادثة لمدة 3 أيام:',
  waiveFee: 'أكّد رغبتك في متابعة المحادثة والتنازل عن قيمة التمديد',
  patientHasRequestedExtension: 'طلب المريض تمديد المحادثة',
  alreadyRequestedExtension:
    'تم إرسال طلب التمديد إلى الطبيب بالفعل. يرجى الانتظار حتى يوافق الطبيب على طلبك أو يرفضه',
  ok: 'حسنًا',
  addTextToMessage: 'أضف نصًا إلى هذه الرسالة',
  typeMessage: 'أضف نصًا إلى هذه الرسالة',
  proceed: 'متابعة',
  picture: 'صورة',
  file: 'ملف',
  video: 'فيديو',
  audio: 'مقطع صوتي',
};
