import { useEffect, useRef } from 'react';
import { t } from '@/foundation/i18n';
import { alert } from '@/platform/alert';

/**
 * Warns early in a wizard that the wallet cannot pay. The patient can go on, since the checkout offers a
 * top-up.
 */
export function useShortfallAlert(isCombinedInsufficient: boolean | undefined) {
  const lastKnown = useRef(false);
  useEffect(() => {
    if (isCombinedInsufficient === undefined || isCombinedInsufficient === lastKnown.current) return;
    lastKnown.current = isCombinedInsufficient;
    if (!isCombinedInsufficient) return;
    const dismiss = { text: t('registerScreen:dismiss') };
    alert(t('Alert:warning1'), t('BookAppointment:insufficientBalance'), [dismiss], { cancelable: false });
  }, [isCombinedInsufficient]);
}
