import { t } from '../i18n';

/**
 * The message for a first or last name, "" for a good one. Only Latin letters are good, and a digit with a
 * hyphen.
 */
export function nameError(name: string) {
  if (!name) return t('OnboardingWizard:required');
  return /^(?:[A-Za-z][A-Za-z\s]*|\d-)$/.test(name) ? '' : t('OnboardingWizard:lettersOnly');
}
