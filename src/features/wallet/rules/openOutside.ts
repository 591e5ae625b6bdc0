import { showToast } from '@/components/Toast';
import { t } from '@/foundation/i18n';
import { openLink } from '@/platform/links';

/** The address is never logged: two of these pages take a token in it. */
export async function openOutside(address: string) {
  if (await openLink(address)) return;
  console.warn("Couldn't load page");
  showToast('error', t('OnboardingWizard:somethingWentWrong'));
}
