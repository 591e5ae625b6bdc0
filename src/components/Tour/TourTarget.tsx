import type { ComponentPropsWithRef } from 'react';
import { View } from 'react-native';

/** A view that a tour can measure: Android would otherwise drop one that draws nothing. */
export const TourTarget = (props: ComponentPropsWithRef<typeof View>) => (
  <View collapsable={false} {...props} />
);
