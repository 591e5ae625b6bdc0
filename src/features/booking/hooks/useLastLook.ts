import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useReducer, useRef } from 'react';
import { t } from '@/foundation/i18n';
import { walletText } from '@/features/wallet/shared/walletText';
import { showToast } from '@/foundation/toast/toastState';
import { usePrices } from '@/store/usePrices';
import { useWrite } from '@/store/useWrite';
import { isCodeRefused } from '../rules/promoRefusal';
import { showsPrice } from '../rules/steps';
import { totalText } from '../rules/totalText';
import { lastLook, type FeeSources, type Found } from '../state/lastLook';
import type { useBill } from './useBill';

interface Purchase {
  billing: ReturnType<typeof useBill>;
  step: string;
  from: FeeSources;
  /** Takes over what has been read for this wizard alone. */
  onSeen?(found: Found): void;
  /** Runs once the total has been confirmed. */
  pay(): void;
}

/** What a patient agrees to by Pay Now, as it is shown. */
interface Terms {
  price: string;
  total: string;
  /** The accepted one, if any. */
  code: string;
}

const isSame = (one: Terms | null, other: Terms | null) =>
  one?.price === other?.price && one?.total === other?.total && one?.code === other?.code;

/**
 * Pay Now, for every wizard: all that the total is made of is read again, and nothing is sent unless the terms that
 * the patient saw still hold.
 */
export function useLastLook({ billing, step, from, onSeen, pay }: Purchase) {
  const prices = usePrices();
  const isFocused = useIsFocused();
  const { promo } = billing;
  // The total alone would not do: a new credit can hide a higher price.
  const terms = billing.bill && {
    price: walletText(prices, billing.bill.price),
    total: totalText(prices, billing.bill),
    code: promo.status === 'accepted' ? promo.code : '',
  };
  const agreed = useRef(terms);
  /** Between the look and the payment. */
  const [isGoingOn, toggleGoingOn] = useReducer((was: boolean) => !was, false);
  const { send, busy } = useWrite(lastLook, {
    errorText: () => t('Generic:error'),
    onSuccess(found) {
      if (found.promotion) promo.accept(found.promotion.data.credit);
      onSeen?.(found);
      toggleGoingOn();
    },
    onError(failure) {
      // Of all that is read, only the code's check throws a status. Told to try again, a patient would pay the full price.
      if (isCodeRefused(failure)) promo.reject(failure, 'promoCode:notApplied');
      else if (isFocused) showToast('error', t('Generic:error'));
    },
  });

  // With all that the look has found, or the welcome of a code would cover the word of a higher fee.
  useChangeTold(showsPrice(step), busy ? null : terms);

  // By now the wizard is drawn with what has been read. Before the paint, so that no second press comes between.
  const goOn = useEffectEvent(() => {
    toggleGoingOn();
    const isAgreed = isSame(agreed.current, terms);
    if (isAgreed && !billing.isCombinedInsufficient) pay();
    // Why, the page says on the return.
    else if (!isFocused) showToast('error', t('AppointmentWizard:notBooked'), { ofElsewhere: true });
    else if (isAgreed) showToast('error', t('BookAppointment:insufficientBalance'));
  });
  useLayoutEffect(() => {
    if (isGoingOn) goOn();
  }, [isGoingOn]);

  // Who cannot pay has no such button, and would top up for a fee that may have fallen meanwhile.
  const { send: refresh } = useWrite(lastLook, { onSuccess: onSeen, silent: true });
  const refreshIfShort = useEffectEvent(() => billing.isCombinedInsufficient && refresh({ from, code: '' }));
  useEffect(() => {
    if (isFocused && step === 'checkout') refreshIfShort();
  }, [isFocused, step]);

  return {
    busy: busy || isGoingOn,
    /** At the press itself: what is shown may change before the look begins. */
    agree: () => void (agreed.current = terms),
    look: () => send({ from, code: promo.status === 'refused' ? '' : promo.code.trim() }),
  };
}

/** Says so when the price has changed while the patient was looking at it, however that came about. */
function useChangeTold(isShown: boolean, terms: Terms | null) {
  const isFocused = useIsFocused();
  const told = useRef<Terms>(undefined);
  const tell = useEffectEvent(() => {
    if (!isShown) told.current = undefined;
    if (!isShown || !isFocused || !terms) return;
    const before = told.current;
    told.current = terms;
    // A promotion code has a message of its own.
    const isOtherTotal = before?.code === terms.code && before.total !== terms.total;
    if (before && (before.price !== terms.price || isOtherTotal))
      showToast('error', t('AppointmentWizard:feeChanged'));
  });
  useEffect(() => tell(), [terms?.price, terms?.total, terms?.code, isShown, isFocused]);
}
