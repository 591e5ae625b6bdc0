/*
 * Takes a newcomer's phone from the slides of the first launch through the choice of language to
 * the end of the landing page's tour. The slides come in Arabic or English by the country the
 * phone is in, and the swipes turn with the direction of reading. `chooseAndTakeTheTour` needs the
 * phone to be on the language page and leaves it on the landing page.
 */
import type { LangKey } from '@/records';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';
import { restartedIn } from './support/restartedIn';

/**
 * For each language, in order: the first stop's text, its button, the second stop's text and its
 * button.
 */
const TOUR = {
  en: ['Click here to know more about Vireta services', 'Next', 'Click here for Help', 'Finish'],
  ar: ['اضغط هنا للتعرّف على خدمات فيريتا', 'التالي', 'اضغط هنا للمساعدة', 'الإنتهاء'],
} as const;

/** Waits for a slide. The other slides are hidden from screen readers, and so from this search. */
const onSlide = (phone: Phone, name: string) => phone.page.getByRole('heading', { name }).waitFor();

async function swipe(phone: Phone, from: number, to: number) {
  const { mouse } = phone.page;
  await mouse.move(from, 300);
  await mouse.down();
  // Moves in five steps, since the page has to receive moves between press and release to see a
  // drag.
  await mouse.move(to, 310, { steps: 5 });
  await mouse.up();
}

async function chooseAndTakeTheTour(phone: Phone, language: LangKey) {
  await phone.button(language === 'ar' ? 'العربية' : 'English').click();
  await restartedIn(phone, language);
  const [first, next, second, finish] = TOUR[language];
  await phone.page.getByRole('dialog', { name: first }).waitFor();
  await phone.button(next).click();
  await phone.text(second).waitFor();
  await phone.button(finish).click();
  await phone.see('landingScreen:caringForYou');
}

journey(
  'a newcomer in Libya sees the Arabic slides, chooses Arabic and takes the tour',
  async ({ openPhone }) => {
    const phone = await openPhone({ firstLaunch: true });
    await onSlide(phone, 'استشارات طبية عبر الهاتف');
    await phone.screenshot('slides-arabic');
    // Rightward goes on to the next slide in Arabic, and back to the previous one in English.
    await swipe(phone, 100, 300);
    await onSlide(phone, 'حجوزات في العيادة');
    for (const title of ['رعاية صحية في المنزل', 'سجلّات صحّية آمنة', 'حماية وخصوصية', 'معلومات صحّية موثوقة']) {
      await phone.press('OnboardingWizard:next');
      await onSlide(phone, title);
    }
    await phone.gone('OnboardingWizard:skip');
    await checkPage(phone, 'slides-arabic-last');
    await phone.press('OnboardingWizard:getStarted');
    await phone.onRoute('Language');
    await checkPage(phone, 'language');
    await chooseAndTakeTheTour(phone, 'ar');

    await phone.page.reload();
    await phone.onRoute('Landing');
  },
);

journey(
  'a newcomer outside Libya skips the English slides, chooses English and takes the tour',
  async ({ openPhone }) => {
    const phone = await openPhone({ firstLaunch: true });
    await onSlide(phone, 'Virtual consultations');
    await phone.screenshot('slides-english');
    // Nothing comes before the first slide, so this swipe must leave it in place, and the next one
    // must reach the second slide.
    await swipe(phone, 100, 300);
    await swipe(phone, 300, 100);
    await onSlide(phone, 'Clinic Booking');
    await swipe(phone, 100, 300);
    await onSlide(phone, 'Virtual consultations');
    await phone.button('Skip').click();
    await chooseAndTakeTheTour(phone, 'en');
  },
  { country: 'TN' },
);

journey(
  'a newcomer sees the slides before the location is found, and is told if it cannot be',
  async ({ openPhone }) => {
    // Calling `giveUp` settles the promise below. Until then the lookup of the location hangs, so
    // the first slide has to appear without it.
    let giveUp = () => {};
    const givenUp = new Promise<void>((resolve) => (giveUp = resolve));
    const phone = await openPhone({
      firstLaunch: true,
      before: (page) => page.route(/\/json\//, (route) => givenUp.then(() => route.abort())),
    });
    await onSlide(phone, 'استشارات طبية عبر الهاتف');
    giveUp();
    await phone.text(`${phone.t('landingScreen:locationErrorMessage')} Libya`).waitFor();
  },
  { languages: ['en'], country: 'TN' },
);
