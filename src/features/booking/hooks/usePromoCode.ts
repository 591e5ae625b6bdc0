import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { showToast } from '@/components/Toast';
import { t } from '@/foundation/i18n';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { storedPromoCode } from '@/foundation/storage/storedPromoCode';
import { validatePromoCodeAction, validatePromoCodeSuccessAndErrorToggleAction } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import { useOutcome } from '@/store/useOutcome';
import { promoRefusal } from '../rules/promoRefusal';

/** One record, so that a credit can never outlive the code that earned it. */
interface Entry {
  code: string;
  status: 'typed' | 'checking' | 'accepted';
  credit: number;
}

const typed = (code: string): Entry => ({ code, status: 'typed', credit: 0 });

/** The promotion code of one booking: typed at the checkout, or left on the device by a link. */
export function usePromoCode() {
  const dispatch = useDispatch();
  const check = useAppSelector((state) => state.ValidatePromoCodeReducer);
  const [entry, setEntry] = useState(typed(''));

  function apply(code: string) {
    dispatch(validatePromoCodeAction(code));
    setEntry({ code, status: 'checking', credit: 0 });
  }

  function reject(failure: unknown) {
    const refusal = promoRefusal(failure);
    // A code that could not be checked stays in its field for another try.
    setEntry(typed(refusal ? '' : entry.code));
    deviceStorage.remove('promo').catch(console.warn);
    showToast('error', t(refusal ?? 'Generic:error'));
  }

  const applyStored = useEffectEvent(apply);
  useEffect(() => {
    void storedPromoCode().then((code) => code && applyStored(code));
  }, []);

  useOutcome({
    success: check.success,
    error: check.error,
    toggle: validatePromoCodeSuccessAndErrorToggleAction,
    mine: entry.status === 'checking',
    onSuccess() {
      setEntry({ ...entry, status: 'accepted', credit: Number(check.validatePromoCode?.data.credit) });
      showToast('success', t('promoCode:success'));
    },
    onError: () => reject(check.validatePromoCodeError),
  });

  return {
    ...entry,
    type: (code: string) => setEntry(typed(code)),
    apply: () => apply(entry.code.trim()),
    reject,
  };
}

export type PromoCode = ReturnType<typeof usePromoCode>;
