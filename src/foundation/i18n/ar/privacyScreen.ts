import type { Translations } from '../en';

export const privacyScreen: Translations['privacyScreen'] = {
  firstParagraph: 'يرجى تخصيص بعض الوقت لقراءة سياسة الخصوصية.',
  secondParagraph: 'توضح هذه السياسة المعلومات التي يجمعها التطبيق وسبب جمعها.',
  thirdParagraph: 'وتوضح أيضًا من يمكنه الاطلاع على سجلاتك الصحية.',
  fourthParagraph: 'يمكنك قراءتها مرة أخرى في أي وقت من تبويب «المزيد».',
  accept: 'موافق',
  decline: 'غير موافق',
};
