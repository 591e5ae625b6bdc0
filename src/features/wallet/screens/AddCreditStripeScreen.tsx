import { useRef } from 'react';
import { useFullScreen } from '@/features/shell/shared/useFullScreen';
import type { CardEntryHandle } from '@/platform/cardEntry/types';
import { useCardTopUp } from '../hooks/useCardTopUp';
import { useTodaysRate } from '../shared/useTodaysRate';
import { StripeCardForm } from './StripeCardForm';

export function AddCreditStripeScreen() {
  // The SDK reads whichever card field was made last, so no second one may be opened in another tab.
  useFullScreen();
  const card = useRef<CardEntryHandle>(null);
  const { inDinars, known, failed, rate } = useTodaysRate();
  return (
    <StripeCardForm
      {...useCardTopUp(card)}
      cardRef={card}
      exchangeRate={inDinars && !failed ? (known ? rate : '…') : undefined}
    />
  );
}
