import { t } from '../i18n';

/** The message for a field that must be filled in, "" where it is. */
export const required = (given: unknown) => (given ? '' : t('OnboardingWizard:required'));
export const requiredText = (text: string) => required(text.trim());
