import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Text, type TextProps } from '../Text';

/** A text that a screen reader speaks when it appears or changes: a phone's is told to, a browser's watches it. */
export function LiveText({ children, ...rest }: TextProps & { children: string }) {
  useEffect(() => {
    AccessibilityInfo.announceForAccessibility(children);
  }, [children]);
  return (
    // eslint-disable-next-line no-restricted-syntax -- the browser's half
    <Text {...rest} aria-live="polite">
      {children}
    </Text>
  );
}
