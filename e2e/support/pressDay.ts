import type { Dayjs } from 'dayjs';
import 'dayjs/locale/ar-ly';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { Phone } from './Phone';

/** Presses a day in a calendar as soon as it has this mark. The calendar must show the day's month or the one before. */
export async function pressDay(phone: Phone, day: Dayjs, mark: TranslationKey) {
  const month = phone.page.getByRole('radiogroup', { name: / \d{4}$/ }).filter({ visible: true });
  const title = day.locale(phone.language === 'ar' ? 'ar-ly' : 'en').format('MMM YYYY');
  if ((await month.getAttribute('aria-label')) !== title) await phone.press('AppointmentWizard:nextMonth');
  await phone.page
    .getByRole('radiogroup', { name: title })
    .getByRole('radio', { name: phone.t(mark) })
    .filter({ hasText: new RegExp(`^${day.date()}$`) })
    .click();
}
