/*
 * Loads the native player on its first render, and shows an empty box of the same style meanwhile.
 */
import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import type { VideoPlayerProps } from './types';

/**
 * `lazy` needs a default export.
 */
const NativePlayer = lazy(async () => ({ default: (await import('./NativePlayer')).NativePlayer }));

export const VideoPlayer = (props: VideoPlayerProps) => (
  <Suspense fallback={<View style={props.style} />}>
    <NativePlayer {...props} />
  </Suspense>
);
