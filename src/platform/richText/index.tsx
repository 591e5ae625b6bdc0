import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Frame } from './Frame';
import { surfaceStyle } from './surfaceStyle';
import type { RichTextInputProps } from './types';

export type { Format, FormatStates, RichTextHandle } from './types';

/** One package serves phones and browser; only its `Frame` differs. */
export function RichTextInput(props: RichTextInputProps) {
  // Suspense can hold back what it has drawn, and an editor that doesn't show at once destroys itself.
  const [loaded, setLoaded] = useState<typeof import('./Surface')>();
  useEffect(() => {
    const fail = (error: unknown) =>
      setLoaded(() => {
        throw error;
      });
    import('./Surface').then(setLoaded, fail);
  }, []);
  return (
    <Frame label={props.label} readPasted={props.readPasted}>
      {loaded ? <loaded.Surface {...props} /> : <View style={{ height: surfaceStyle.minHeight }} />}
    </Frame>
  );
}
