import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { t, type TranslationKey } from '@/foundation/i18n';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { storedPromoCode } from '@/foundation/storage/storedPromoCode';
import { showToast } from '@/foundation/toast/toastState';
import type { Usd } from '@/records';
import { useWrite } from '@/store/useWrite';
import { isCodeRefused, promoRefusal } from '../rules/promoRefusal';
import { promoCode } from '../state/promoCode';

/** Code and credit are kept together, so that a credit can never outlive the code that gave it. */
interface Entry {
  code: string;
  status: 'typed' | 'checking' | 'accepted' | 'refused';
  credit: number;
}

const typed = (code: string): Entry => ({ code, status: 'typed', credit: 0 });
const errorText = (failure: unknown, general: TranslationKey = 'Generic:error') =>
  t(promoRefusal(failure) ?? general);

interface Options {
  /** A refused code stays in its field, and the visit can be paid without it. */
  keepsRefused: boolean;
}

/**
 * The promotion code of one booking, typed at the checkout or left on the device by a link. A free visit takes
 * none.
 */
export function usePromoCode(fee: Usd | undefined, { keepsRefused }: Options) {
  const isFree = fee === 0;
  const [entry, setEntry] = useState(typed(''));
  // If the patient types during a check, its answer no longer counts: it is about a code that is no longer in the
  // field.
  const isWaiting = entry.status === 'checking';
  const check = useWrite(promoCode, {
    errorText,
    onSuccess({ data }) {
      if (isWaiting) accept(data.credit);
    },
    onError: (failure) => isWaiting && reject(failure),
  });

  function apply(code: string) {
    setEntry({ code, status: 'checking', credit: 0 });
    check.send(code);
  }

  function accept(credit: Usd) {
    setEntry({ code: entry.code.trim(), status: 'accepted', credit: Number(credit) });
  }

  function reject(failure: unknown, general?: TranslationKey) {
    // A code that could not be checked stays in its field for another try.
    if (!isCodeRefused(failure)) setEntry(typed(entry.code));
    else setEntry(keepsRefused ? { ...typed(entry.code), status: 'refused' } : typed(''));
    deviceStorage.remove('promo').catch(console.warn);
    showToast('error', errorText(failure, general));
  }

  // We tell the patient once that his code is accepted, and only while there is a fee, which can change with his
  // choices.
  const isTold = useRef(false);
  const isAccepted = entry.status === 'accepted';
  useEffect(() => {
    if (isAccepted && !isTold.current && fee) showToast('success', t('promoCode:success'));
    isTold.current = isAccepted && (isTold.current || !!fee);
  }, [isAccepted, fee]);

  const applyStored = useEffectEvent((code: string) => !isFree && apply(code));
  useEffect(() => {
    void storedPromoCode().then((code) => code && applyStored(code));
  }, []);

  return {
    // A code that came with a link waits for a visit that costs something.
    ...(isFree ? typed('') : entry),
    isBusy: check.busy,
    type: (code: string) => setEntry(typed(code)),
    apply: () => apply(entry.code.trim()),
    /** `accept` and `reject` take the answer to the check that `useLastLook` makes. */
    accept,
    reject,
  };
}

export type PromoCode = ReturnType<typeof usePromoCode>;
