import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Text, type TextProps } from '../Text';

interface LiveTextProps extends TextProps {
  text: string;
}

/**
 * A text that a screen reader speaks when it appears or changes: a phone's is told to, a browser's watches it.
 * Children draw the same words in several styles.
 */
export function LiveText({ text, children = text, ...rest }: LiveTextProps) {
  useEffect(() => {
    AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return (
    // eslint-disable-next-line no-restricted-syntax -- the browser's half
    <Text {...rest} aria-live="polite">
      {children}
    </Text>
  );
}
