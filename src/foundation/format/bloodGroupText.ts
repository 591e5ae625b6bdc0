import { t } from '../i18n';

/** The server's "A-positive" in the user's language. Any other text stays as it came. */
export const bloodGroupText = (bloodGroup: string) =>
  bloodGroup
    .replace(/-positive$/, t('settingsScreen:rhesusPositive'))
    .replace(/-negative$/, t('settingsScreen:rhesusNegative'));
