import type { Translations } from '../en';

export const mentalHealth: Translations['mentalHealth'] = {
  checkUp: 'فحص الصحة النفسية',
  howHelp: 'كيف يمكننا مساعدتك؟',
  choose: 'اختر ما يناسبك',
  reachOut: 'تواصل مع مختص',
  ifNeedHelp: 'لا تعرف من أين تبدأ؟ يمكن لاختبار قصير أن يساعدك.',
  assessmentTool: 'أداة التقييم',
  whichQuiz: 'يرجى اختيار الاختبار الذي ترغب في إجرائه: ',
  depression: 'الاكتئاب',
  anxiety: 'القلق',
  autism: 'التوحد ',
  personalityDisorder: 'اضطراب الشخصية الحدية',
  socialAnxiety: 'القلق الاجتماعي',
  parenting: 'مهارات تربية الأبناء',
  takeQuiz: 'ابدأ الاختبار',
};
