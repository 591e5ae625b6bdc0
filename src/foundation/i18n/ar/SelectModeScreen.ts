import type { Translations } from '../en';

export const SelectModeScreen: Translations['SelectModeScreen'] = {
  modeLine: 'اختر طريقة واحدة على الأقل للاستشارة (يمكنك اختيار أكثر من طريقة)',
  mode: 'طريقة الاستشارة',
  selectMode: 'اختر طريقة الاستشارة',
  videoInfo: 'عند اختيار الفيديو، ستتمكن من إجراء مكالمة فيديو مع طبيبك.',
  audioInfo: 'عند اختيار المكالمة الصوتية، سيتصل بك الطبيب على رقم هاتفك المسجّل.',
  messageInfo: 'عند اختيار المحادثة، ستستشير طبيبك عن طريق تبادل الرسائل.',
};
