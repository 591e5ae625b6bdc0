/*
 * Shows the card field from `StripeField`, which is loaded at first rendering; an empty view of
 * equal size prevents a jump.
 */
import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { fieldStyle } from './fieldStyle';
import type { CardEntryProps } from './types';

const StripeField = lazy(async () => ({ default: (await import('./StripeField')).StripeField }));

export const CardEntry = (props: CardEntryProps) => (
  <Suspense fallback={<View style={fieldStyle} />}>
    <StripeField {...props} />
  </Suspense>
);
