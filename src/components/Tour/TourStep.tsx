import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { Block, type BlockProps } from '../Block';
import { useTour, type Step } from './TourContext';

/** A block that the nearest tour points at. */
export function TourStep({ name, order, text, ...block }: Omit<Step, 'target'> & BlockProps) {
  const { register } = useTour();
  const target = useRef<View>(null);
  useEffect(() => register({ name, order, text, target }), [register, name, order, text]);
  return <Block walkthrough ref={target} {...block} />;
}
