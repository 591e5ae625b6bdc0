import { t } from '../i18n';

/** A first or last name is in Latin letters. The message for a form, "" for a good one. */
export function nameError(name: string) {
  if (!name) return t('OnboardingWizard:required');
  return /^(?:[A-Za-z][A-Za-z\s]*|\d-)$/.test(name) ? '' : t('OnboardingWizard:lettersOnly');
}
