import { t } from '../i18n';

/** The message for what a form must have, "" where it is given. */
export const required = (given: unknown) => (given ? '' : t('OnboardingWizard:required'));
export const requiredText = (text: string) => required(text.trim());
