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
  /** Gets what was read and is not in the store, such as the doctor's new record. */
  onSeen?(found: Found): void;
  /** Runs once the terms are confirmed and the wallet can pay them. */
  pay(): void;
}

/** The terms to which a patient agrees by Pay Now, as he sees them. */
interface Terms {
  price: string;
  total: string;
  /** The accepted promotion code, or "". */
  code: string;
}

const isSame = (one: Terms | null, other: Terms | null) =>
  one?.price === other?.price && one?.total === other?.total && one?.code === other?.code;

/**
 * Pay Now runs this in every wizard. It reads the balances and all that the total is made of again, and pays only
 * if the terms are still those that the patient saw when he pressed.
 */
export function useLastLook({ billing, step, from, onSeen, pay }: Purchase) {
  const prices = usePrices();
  const isFocused = useIsFocused();
  const { promo } = billing;
  // The total alone is not enough: a larger credit can hide a higher price.
  const terms = billing.bill && {
    price: walletText(prices, billing.bill.price),
    total: totalText(prices, billing.bill),
    code: promo.status === 'accepted' ? promo.code : '',
  };
  const agreed = useRef(terms);
  /** True from the end of the look until `goOn` has decided about the payment. */
  const [isGoingOn, toggleGoingOn] = useReducer((was: boolean) => !was, false);
  const { send, busy } = useWrite(lastLook, {
    errorText: () => t('Generic:error'),
    onSuccess(found) {
      if (found.promotion) promo.accept(found.promotion.data.credit);
      onSeen?.(found);
      toggleGoingOn();
    },
    onError(failure) {
      // Only the check of the promotion code fails with a status. We say that the code was dropped: a patient
      // who is merely asked to try again would pay the full price unawares.
      if (isCodeRefused(failure)) promo.reject(failure, 'promoCode:notApplied');
      else if (isFocused) showToast('error', t('Generic:error'));
    },
  });

  // We compare the terms only after the look, or the toast about an accepted code could replace the one about a
  // higher fee.
  useChangeTold(showsPrice(step), busy ? null : terms);

  // By now the wizard is drawn again, so `terms` holds what the look has read. A layout effect calls this, so
  // that the patient cannot press again in between.
  const goOn = useEffectEvent(() => {
    toggleGoingOn();
    const isAgreed = isSame(agreed.current, terms);
    if (isAgreed && !billing.isCombinedInsufficient) pay();
    // The patient has left the page. When he comes back, the page itself tells him the reason.
    else if (!isFocused) showToast('error', t('AppointmentWizard:notBooked'), { ofElsewhere: true });
    else if (isAgreed) showToast('error', t('BookAppointment:insufficientBalance'));
  });
  useLayoutEffect(() => {
    if (isGoingOn) goOn();
  }, [isGoingOn]);

  // A patient whose wallet is too low has no Pay Now button. We read the fee again for him too: it may have
  // fallen, and he would top up for nothing.
  const { send: refresh } = useWrite(lastLook, { onSuccess: onSeen, silent: true });
  const refreshIfShort = useEffectEvent(() => billing.isCombinedInsufficient && refresh({ from, code: '' }));
  useEffect(() => {
    if (isFocused && step === 'checkout') refreshIfShort();
  }, [isFocused, step]);

  return {
    busy: busy || isGoingOn,
    /** Notes the terms at the moment of the press, since what is shown may change before the look begins. */
    agree: () => void (agreed.current = terms),
    look: () => send({ from, code: promo.status === 'refused' ? '' : promo.code.trim() }),
  };
}

/** Tells the patient when the price changes while he is looking at it, whatever the cause. */
function useChangeTold(isShown: boolean, terms: Terms | null) {
  const isFocused = useIsFocused();
  const told = useRef<Terms>(undefined);
  const tell = useEffectEvent(() => {
    if (!isShown) told.current = undefined;
    if (!isShown || !isFocused || !terms) return;
    const before = told.current;
    told.current = terms;
    // If the code has changed too, the new total is no surprise: the code has a message of its own.
    const isOtherTotal = before?.code === terms.code && before.total !== terms.total;
    if (before && (before.price !== terms.price || isOtherTotal))
      showToast('error', t('AppointmentWizard:feeChanged'));
  });
  useEffect(() => tell(), [terms?.price, terms?.total, terms?.code, isShown, isFocused]);
}
