import type { Action } from 'redux';
import { failureText, type ErrorRecord } from '@/foundation/api';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { Made } from '@/foundation/request';
import { useDoubt } from '@/store/useDoubt';
import { useWrite } from '@/store/useWrite';
import type { TopUpOnce, TopUpRequest } from '../state/topUpOnce';

interface Outcomes {
  successText?: TranslationKey;
  /** For an answer that brought no credit. */
  errorText?: (failure: unknown) => string;
  /** With `byEarlierTry` the credit came from a try whose answer was lost, and this one was not made. */
  onSuccess: (made: Made<object>) => void;
  /** In place of the toast, whose sentence it is handed. */
  onError?: (failure: unknown, text: string) => void;
}

export interface TopUp<Request = never> {
  send: (request: Request) => void;
  isBusy: boolean;
  /** Given for as long as nobody knows what became of a try, also of one from an earlier visit. */
  checkAgain?: () => void;
}

export function useTopUp<Request>(
  operation: { request: (request: TopUpRequest<NoInfer<Request>>) => Action; toggle: () => Action },
  once: TopUpOnce<Request>,
  {
    successText = 'Wallet:addCreditSuccess',
    errorText = () => t('Generic:error'),
    onSuccess,
    onError,
  }: Outcomes,
): TopUp<Request> {
  function textOf(failure: unknown) {
    const { unchecked, inDoubt, response } = (failure ?? {}) as Partial<ErrorRecord>;
    if (unchecked) return failureText(failure);
    return inDoubt && !response ? t('Wallet:notAdded') : errorText(failure);
  }

  const { status, check } = useDoubt(once);
  const { send, busy } = useWrite<[TopUpRequest<Request>], Made<object>>(operation, {
    successText: ({ byEarlierTry }) => t(byEarlierTry ? 'Wallet:addedByEarlierTry' : successText),
    errorText: textOf,
    onSuccess,
    onError: onError && ((failure) => onError(failure, textOf(failure))),
  });

  const isUnknown = status === 'unknown' || status === 'checking';
  return {
    send,
    isBusy: busy || status === 'sending' || status === 'checking',
    checkAgain: isUnknown && check ? () => send(check) : undefined,
  };
}
