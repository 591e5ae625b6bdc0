import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Action } from 'redux';
import { isInDoubt } from '@/foundation/api';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { Made } from '@/foundation/request';
import { useDoubt } from '@/store/useDoubt';
import { useWrite } from '@/store/useWrite';
import type { AskedFor, TopUpOnce, TopUpRequest } from '../state/topUpOnce';

interface Outcomes {
  successText?: TranslationKey;
  /** For an answer that brought no credit. */
  errorText?: (failure: unknown) => string;
  /** With `byEarlierTry` the credit came from a try whose answer was lost, and this one was not made. */
  onSuccess: (made: Made<object>) => void;
  /** In place of the toast, whose sentence it is handed. Not for a page that is out of view. */
  onError?: (failure: unknown, text: string) => void;
}

/** A top-up that may still go through, also one from an earlier visit. */
export interface OpenTopUp {
  askedFor: AskedFor;
  isSending: boolean;
  isChecking: boolean;
  /** The very same request, which the provider charges once. */
  sendAgain: () => void;
  checkAgain: () => void;
  /** For the user to say: the new one is charged beside this one, should it still go through. */
  passOver: () => void;
}

export interface TopUp<Request = never> {
  send: (request: Request) => void;
  isBusy: boolean;
  /** The page takes no new payment while it is given. */
  open?: OpenTopUp;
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
  /** In doubt as the page has it, also when the history shows nothing: it may be slower than the provider. */
  const textOf = (failure: unknown) => (isInDoubt(failure) ? t('Wallet:outcomeUnknown') : errorText(failure));

  const navigation = useNavigation();
  const { status, lastTry, check } = useDoubt(once);
  const [passedOver, passOver] = useState<typeof lastTry>();
  const { send, busy } = useWrite<[TopUpRequest<Request>], Made<object>>(operation, {
    successText: ({ byEarlierTry }) => t(byEarlierTry ? 'Wallet:addedByEarlierTry' : successText),
    errorText: textOf,
    onSuccess,
    onError: onError && ((failure) => navigation.isFocused() && onError(failure, textOf(failure))),
  });

  const isChecking = status === 'checking';
  const isBusy = busy || status === 'sending' || isChecking;
  if (!lastTry || lastTry === passedOver) return { send, isBusy };
  const { request } = lastTry.request;
  return {
    send,
    isBusy,
    open: {
      askedFor: once.askedFor(request),
      isSending: isBusy && !isChecking,
      isChecking,
      sendAgain: () => send(request),
      checkAgain: () => send(check!),
      passOver: () => passOver(lastTry),
    },
  };
}
