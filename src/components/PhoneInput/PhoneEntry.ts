import { t } from '@/foundation/i18n';

/** The value of a `PhoneInput`. */
export interface PhoneEntry {
  /** Two-letter code. */
  country: string;
  /** What the number field shows. It may begin with the calling code. */
  text: string;
  /** "+", calling code and national number; "" as long as the text is no number of that country. */
  international: string;
}

export const emptyPhone = (country: string): PhoneEntry => ({ country, text: '', international: '' });

/** The message for a form, "" for a good number. */
export function phoneError({ text, international }: PhoneEntry) {
  if (!text.trim()) return t('OnboardingWizard:required');
  return international ? '' : t('OnboardingWizard:invalidPhone');
}
