import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { mapStyle } from './mapStyle';
import type { PlaceMapProps } from './types';

const NativeMap = lazy(async () => ({ default: (await import('./NativeMap')).NativeMap }));

export const PlaceMap = (props: PlaceMapProps) => (
  <Suspense fallback={<View style={mapStyle} />}>
    <NativeMap {...props} />
  </Suspense>
);
