import { useRef } from 'react';
import type { CardEntryHandle } from '@/platform/cardEntry/types';
import { useCardTopUp } from '../hooks/useCardTopUp';
import { useExchangeRate } from '../hooks/useExchangeRate';
import { StripeCardForm } from './StripeCardForm';

export function AddCreditStripeScreen() {
  const card = useRef<CardEntryHandle>(null);
  const { inDinars, known, rate } = useExchangeRate();
  return (
    <StripeCardForm
      {...useCardTopUp(card)}
      cardRef={card}
      exchangeRate={inDinars && known ? rate : undefined}
    />
  );
}
