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
  /** The sentence for a top-up that was refused. */
  errorText?: (failure: unknown) => string;
  /** With `byEarlierTry` the credit came from a try whose answer was lost, and this one was not made. */
  onSuccess: (made: Made<object>) => void;
  /** Called in place of the toast, with its sentence, while the page is in view. */
  onError?: (failure: unknown, text: string) => void;
}

/** A top-up that may still go through, even one that was sent before the page was left. */
export interface OpenTopUp {
  askedFor: AskedFor;
  isSending: boolean;
  isChecking: boolean;
  /** Sends the very same request, which the provider charges only once. */
  sendAgain: () => void;
  checkAgain: () => void;
  /** Lets the user make a new top-up. Ask him first: he pays for both if this one still goes through. */
  passOver: () => void;
}

export interface TopUp<Request = never> {
  send: (request: Request) => void;
  isBusy: boolean;
  /** While this is set, the page takes no new payment. */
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
  /** Without a clear answer we never say "failed": the credit may come later than we look for it. */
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
