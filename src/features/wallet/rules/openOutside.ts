import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { openLink } from '@/platform/links';

/** The address is never logged: two of these pages take a token in it. */
export async function openOutside(address: string) {
  if (await openLink(address)) return;
  console.warn("Couldn't load page");
  showToast('error', t('OnboardingWizard:somethingWentWrong'));
}
