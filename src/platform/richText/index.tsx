import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { Frame } from './Frame';
import { surfaceStyle } from './surfaceStyle';
import type { RichTextInputProps } from './types';

export type { Format, FormatStates, RichTextHandle } from './types';

const Surface = lazy(async () => ({ default: (await import('./Surface')).Surface }));

/** One package serves phones and browser; only its `Frame` differs. */
export const RichTextInput = (props: RichTextInputProps) => (
  <Frame label={props.label}>
    <Suspense fallback={<View style={{ height: surfaceStyle.minHeight }} />}>
      <Surface {...props} />
    </Suspense>
  </Frame>
);
