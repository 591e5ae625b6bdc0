import { phoneError, type PhoneEntry } from '@/components/PhoneInput';
import { t } from '@/foundation/i18n';

/** The countries to which an account's number may be changed, each with the way its numbers must start. */
const ALLOWED: Record<string, RegExp | undefined> = {
  LY: /^\+2189[124]/,
  PK: /^\+92/,
  US: /^\+1/,
  CA: /^\+1/,
};

/** An account that has no number yet, as after a sign-up by Google, may take one from any country. */
export const newPhoneError = (phone: PhoneEntry, isFirst: boolean) =>
  phoneError(phone) ||
  (isFirst || ALLOWED[phone.country]?.test(phone.international) ? '' : t('OnboardingWizard:invalidPhone'));
