/** What the appointment pages of both roles show. */
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { Phone } from './Phone';

export const cards = ({ page }: Phone) => page.getByRole('listitem').filter({ visible: true });

/** Waits until the row or the section of that label holds the value. */
export const fact = (phone: Phone, label: TranslationKey, value: string | RegExp) =>
  phone.page
    .getByRole('group', { name: phone.t(label), exact: true })
    .getByText(value)
    .filter({ visible: true })
    .waitFor();
