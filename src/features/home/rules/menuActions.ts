import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import { t } from '@/foundation/i18n';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { openLink, shareText } from '@/platform/links';

export async function openPrivacyPolicy() {
  const address = ServiceConfig.PRIVACY_POLICY_URL;
  if (!(await openLink(address))) alert(t('Menu:cannotOpenUrl') + address);
}

export async function shareApp(role: 'Patient' | 'Doctor') {
  const { shared, failure } = await shareText(`${t('Menu:shareMsg')}\n ${ServiceConfig.STORE_LINK}`);
  if (shared) logEvent('share', { type: 'App Shared', role });
  if (failure) alert(failure);
}
