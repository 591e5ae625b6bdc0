import { createContext, useContext, type RefObject } from 'react';
import type { View } from 'react-native';
import type { BringIntoView } from '../ScrollArea/BringIntoView';

export interface Step {
  name: string;
  /** Steps are shown by rising order. */
  order: number;
  text: string;
  /** Puts the tooltip above the target, so that it does not cover what follows the target. */
  textAbove?: boolean;
  target: RefObject<View | null>;
  bringIntoView: BringIntoView;
}

export interface Tour {
  /** Opens the tour at its first step. */
  start(): void;
  /** Gives a function that takes the step out again. */
  register(step: Step): () => void;
}

export const TourContext = createContext<Tour | null>(null);

export function useTour() {
  const tour = useContext(TourContext);
  if (!tour) throw new Error('A tour needs a TourProvider above it');
  return tour;
}
