import { isRTL } from '@/foundation/i18n';

const TEXTS = {
  Video: {
    en: 'If you choose this option you’ll talk to your doctor through video call and you can choose to disable the camera and talk by the voice call ',
    ar: 'في حال اختيار المكالمات الصوتيّة ستتمكن من التحدث إلى الطبيب عبر مكالمة فيديو. يمكنك أيضًا إغلاق الكاميرا واستخدام الصوت فقط',
  },
  Messaging: {
    en: 'If you choose this option you’ll talk to your doctor via text messages.',
    ar: 'في حال اختيار المحادثة، ستتمكن من الحصول على الاستشارة\u00a0 عبر إرسال الرسائل إلى طبيبك',
  },
  Search: { en: 'Select the time that suits you the best', ar: 'حدّد الوقت الّذي يناسبك' },
  Type: { en: 'Select the type of appointment', ar: 'حدّد نوع الموعد' },
  Description: { en: 'Write down your symptoms', ar: 'اكتب الأعراض الّتي تشعر بها' },
  Records: {
    en: 'Attach a photo of your labs, reports or any specific lesion you want to show to the doctor',
    ar: 'أضف صورة للتحاليل، أو التقارير، أو في حال وجود إصابة معينة ليراها الطبيب',
  },
  AddCredit: { en: 'Select the payment method', ar: 'اختر طريقة الدفع' },
  Promo: { en: 'Add a code to get a discount.', ar: 'أضف كود الخصم لتحصل على تخفيض' },
};

/** The props of one `TourStep` in the guided tours through the steps of a booking. */
export const tourStop = (name: keyof typeof TEXTS, order: number) => ({
  name,
  order,
  text: TEXTS[name][isRTL ? 'ar' : 'en'],
});
