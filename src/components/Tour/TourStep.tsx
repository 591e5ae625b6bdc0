/*
 * Registers its block as a tour step while it is mounted, with the ref by which the overlay
 * measures it.
 */
import { use, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { Block, type BlockProps } from '../Block';
import { BringIntoViewContext } from '../ScrollArea/BringIntoView';
import { useTour, type Step } from './TourContext';

/** A block that the nearest tour points at. */
export function TourStep({
  name,
  order,
  text,
  textAbove,
  ...block
}: Omit<Step, 'target' | 'bringIntoView'> & BlockProps) {
  const { register } = useTour();
  const target = useRef<View>(null);
  const bringIntoView = use(BringIntoViewContext);
  // The effect returns the function that unregisters, so a changed text or order replaces the old
  // step instead of adding a second.
  useEffect(
    () => register({ name, order, text, textAbove, target, bringIntoView }),
    [register, name, order, text, textAbove, bringIntoView],
  );
  return <Block walkthrough ref={target} {...block} />;
}
