import { t } from '../i18n';

/** The error for a first or last name, or "" for a good one: Latin letters and spaces, or a digit and "-". */
export function nameError(name: string) {
  if (!name) return t('OnboardingWizard:required');
  return /^(?:[A-Za-z][A-Za-z\s]*|\d-)$/.test(name) ? '' : t('OnboardingWizard:lettersOnly');
}
