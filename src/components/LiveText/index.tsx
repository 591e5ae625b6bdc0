import { Text, type TextProps } from '../Text';
import { runOf } from '../TypedText/directionOf';
import { useSpoken } from '../useSpoken';

interface LiveTextProps extends TextProps {
  /** What is spoken; nothing while it is empty. */
  text: string;
}

/**
 * A text that a screen reader speaks when it appears or changes: a phone's is told to, a browser's watches it. With the
 * role of an alert a browser's breaks off what it was saying. Children draw the same words in several styles.
 */
export function LiveText({ text, children = text, style, ...rest }: LiveTextProps) {
  useSpoken(text);
  const urgency = rest.role === 'alert' ? 'assertive' : 'polite';
  return (
    // eslint-disable-next-line no-restricted-syntax -- the browser's half
    <Text aria-live={text ? urgency : 'off'} {...rest} style={[runOf(text), style]}>
      {children}
    </Text>
  );
}
