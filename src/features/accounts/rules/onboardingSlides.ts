import type { IllustrationName } from '@/components/Illustration';
import type { LangKey } from '@/records';

export interface Slide extends Record<LangKey, { title: string; subtitle: string }> {
  image: IllustrationName;
}

/**
 * The slides come before the user has chosen a language, so they are Arabic in Libya and English elsewhere.
 * Their texts are here in both languages, since a translation key would give the app's language.
 */
export const onboardingSlides: Slide[] = [
  {
    image: 'onboarding1',
    en: {
      title: 'Virtual consultations',
      subtitle:
        'Connect with more than 1500 doctors and specialists around the world in more than 30 medical specialties and get the appropriate medical advice according to your case.',
    },
    ar: {
      title: 'استشارات طبية عبر الهاتف',
      subtitle:
        'تواصل مع أكثر من 1500 طبيب وأخصائي حول العالم في أكثر من 30 تخصص طبي واحصل  على الاستشارة المناسبة لحالتك.',
    },
  },
  {
    image: 'onboarding2',
    en: {
      title: 'Clinic Booking',
      subtitle:
        'Avoid long queues and book your appointment at any health center or hospital with ease through the application.',
    },
    ar: {
      title: 'حجوزات في العيادة',
      subtitle:
        'تجنّب طوابير الانتظار الطويلة واحجز موعدك في أي مركز صحي أو مستشفى بكل سهولة من خلال التطبيق.',
    },
  },
  {
    image: 'onboarding3',
    en: {
      title: 'Homecare visits',
      subtitle:
        'You can request a doctor, nurse or physiotherapist visit at home to get the medical attention you need.',
    },
    ar: {
      title: 'رعاية صحية في المنزل',
      subtitle: 'يمكنك طلب طبيب أو ممرض أو أخصائي علاج طبيعي لزيارتك في المنزل وتقديم خدمات طبية متكاملة.',
    },
  },
  {
    image: 'onboarding4',
    en: {
      title: 'Secure health records',
      subtitle:
        'Safely save all your health records, easily go back to them when needed and avoid losing them.',
    },
    ar: {
      title: 'سجلّات صحّية آمنة ',
      subtitle:
        'احفظ بشكل آمن كافة مستنداتك الصحية من تقارير وتحاليل وصور أشعة وتمكن من الرجوع إليها بسهولة وقت الحاجة وتجنّب ضياعها.',
    },
  },
  {
    image: 'onboarding5',
    en: {
      title: 'Protection and privacy',
      subtitle:
        'Vireta depends on an advanced encryption system to protect your data and maintain its absolute privacy.',
    },
    ar: {
      title: 'حماية وخصوصية ',
      subtitle: 'يعتمد فيريتا نظام تشفير متطور لحماية بياناتك والحفاظ على خصوصياتها بصورة مطلقة.',
    },
  },
  {
    image: 'onboarding6',
    en: {
      title: 'Reliable health information',
      subtitle:
        'Stay up to date with scientific developments in the field of medicine and get reliable answers to your medical questions, provided by certified global resources.',
    },
    ar: {
      title: 'معلومات صحّية موثوقة ',
      subtitle:
        'كن على إطلاع بأبرز المستجدات العلمية في مجال الطب واحصل على نصائح صحية وإجابات موثوقة على أسئلتك الطبية. مقدمة من مصادر عالمية معتمدة.',
    },
  },
];
