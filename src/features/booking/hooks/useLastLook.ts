import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useReducer, useRef } from 'react';
import { showToast } from '@/components/Toast';
import { t } from '@/foundation/i18n';
import { useWrite } from '@/store/useWrite';
import { promoRefusal } from '../rules/promoRefusal';
import { totalText } from '../rules/totalText';
import { lastLook, type FeeSources, type Found } from '../state/lastLook';
import type { useBill } from './useBill';

interface Purchase {
  billing: ReturnType<typeof useBill>;
  /** The step names the price. */
  showsPrice: boolean;
  from: FeeSources;
  /** Takes over what has been read for this wizard alone. */
  onSeen?(found: Found): void;
  /** Runs once the total has been confirmed. */
  pay(): void;
}

/**
 * Pay Now, for every wizard: all that the total is made of is read again, and nothing is sent unless the amount that
 * stood above the button still holds.
 */
export function useLastLook({ billing, showsPrice, from, onSeen, pay }: Purchase) {
  const { promo } = billing;
  const total = billing.bill && totalText(billing.bill);
  useChangeTold(total, showsPrice, promo.status === 'accepted' ? promo.code : '');

  const agreed = useRef(total);
  const [looks, countLook] = useReducer((count: number) => count + 1, 0);
  const { send, busy } = useWrite(lastLook, {
    errorText: () => t('Generic:error'),
    onSuccess(found) {
      if (found.promotion) promo.accept(found.promotion.data.credit);
      onSeen?.(found);
      countLook();
    },
    onError(failure) {
      if (promoRefusal(failure)) promo.reject(failure);
      else showToast('error', t('Generic:error'));
    },
  });

  // By now the wizard is drawn with what has been read. Before the paint, so that no second press comes between.
  const goOn = useEffectEvent(() => agreed.current === total && pay());
  useLayoutEffect(() => {
    if (looks > 0) goOn();
  }, [looks]);

  return {
    busy,
    look() {
      agreed.current = total;
      send({ from, code: promo.code.trim() });
    },
  };
}

/** Says so when the price has changed while the patient was looking at it, however that came about. */
function useChangeTold(total: string | null, showsPrice: boolean, code: string) {
  const isFocused = useIsFocused();
  const told = useRef<{ total: string; code: string }>(undefined);
  useEffect(() => {
    if (!showsPrice) told.current = undefined;
    if (!showsPrice || !isFocused || total === null) return;
    const before = told.current;
    told.current = { total, code };
    // A promotion code has a message of its own.
    if (before && before.code === code && before.total !== total)
      showToast('error', t('AppointmentWizard:feeChanged'));
  }, [total, showsPrice, code, isFocused]);
}
