/*
 * Opens the dialer with the number in Latin digits, and shows an error toast if it does not open.
 */
import { latinDigits } from '@/foundation/format/latinDigits';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { openDialer } from '@/platform/links';

export async function callClinic(phoneNumber: string) {
  if (!(await openDialer(latinDigits(String(phoneNumber))))) showToast('error', t('Generic:error'));
}
