/*
 * Holds the state of the card top-up page and carries out its payment. Choosing a chip or typing
 * sets the amount; `pay` then gets a token from the card's field, checks both inputs and hands the
 * charge to `useTopUp`. From there `onSuccess` or `onError` decides whether the patient leaves the
 * page.
 */
import { useRef, useState, type RefObject } from 'react';
import { useLeavePage } from '@/components/useLeavePage';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { alert } from '@/platform/alert';
import type { CardEntryHandle } from '@/platform/cardEntry/types';
import { cardAmountError, typedNumber } from '../rules/fieldErrors';
import { cardDeclineText } from '../rules/refusals';
import { cardCharge, cardOnce } from '../state/card';
import { useTopUp } from './useTopUp';

export const CHIPS = [25, 50, 75, 100, 'other'] as const;
export type Chip = (typeof CHIPS)[number];

const SUCCESS_SHOWN_MS = 2000;

export function useCardTopUp(card: RefObject<CardEntryHandle | null>) {
  const [chip, setChip] = useState<Chip>();
  const [amount, setAmountText] = useState('');
  const [errors, setErrors] = useState({ amount: '', card: '' });
  const [isReadingCard, setIsReadingCard] = useState(false);
  // Two taps can arrive before the button is drawn disabled, and each would get a token of its own.
  const underWay = useRef(false);
  const leave = useLeavePage();
  const [isLeaving, setIsLeaving] = useState(false);

  // Success keeps the page up for two seconds before leaving, with `isLeaving` set meanwhile. A
  // decline that has its own text is shown in an alert whose button leaves the page; other
  // failures give a toast and the patient stays.
  const charge = useTopUp(cardCharge, cardOnce, {
    errorText: (failure) => cardDeclineText(failure) ?? t('Generic:error'),
    onSuccess() {
      setIsLeaving(true);
      setTimeout(leave, SUCCESS_SHOWN_MS);
    },
    onError(failure, text) {
      if (cardDeclineText(failure)) alert('', text, [{ text: t('AppointmentDetails:ok'), onPress: leave }]);
      else showToast('error', text);
    },
  });

  function setAmount(text: string) {
    setAmountText(text);
    setErrors((held) => ({ ...held, amount: '' }));
  }

  async function pay() {
    // Stands before the `try`, so that a second tap does not reach `finally` and release the first
    // one's lock.
    if (underWay.current) return;
    underWay.current = true;
    setIsReadingCard(true);
    try {
      // A card's token pays only once, so each new payment gets its own.
      const token = await card.current?.createToken();
      // The patient has left the page meanwhile, and may be paying on a new one.
      if (token && !card.current) return;
      // Both inputs are checked before either error is shown, so an empty amount and an incomplete
      // card are reported together.
      const found = { amount: cardAmountError(amount), card: token ? '' : t('Wallet:creditDetails') };
      setErrors(found);
      // Sent before `finally` clears `isReadingCard`, so that `charge.isBusy` can take over in
      // `isSending`.
      if (token && !found.amount) charge.send({ token, amount: typedNumber(amount) });
    } catch {
      showToast('error', t('Generic:error'));
    } finally {
      underWay.current = false;
      setIsReadingCard(false);
    }
  }

  const state = { chip, amount, errors, charge, isSending: isReadingCard || charge.isBusy, isLeaving };
  const actions = {
    choose(chosen: Chip) {
      // Tapping "other" again must not empty the amount already typed. Otherwise a chip fills it
      // in, 50 as "50", and "other" clears it.
      if (chosen === chip) return;
      setChip(chosen);
      setAmount(chosen === 'other' ? '' : String(chosen));
    },
    setAmount,
    onCardChange: () => setErrors((held) => ({ ...held, card: '' })),
    pay,
  };
  return { state, actions };
}

export type CardTopUp = ReturnType<typeof useCardTopUp>;
