import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { openLink } from '@/platform/links';

/** Opens a web page. Its address is never logged, since two of these pages get a token in it. */
export async function openOutside(address: string) {
  if (await openLink(address)) return;
  console.warn("Couldn't load page");
  showToast('error', t('OnboardingWizard:somethingWentWrong'));
}
