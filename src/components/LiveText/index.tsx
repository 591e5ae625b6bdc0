import { Text, type TextProps } from '../Text';
import { directionStyleOf } from '../TypedText/directionOf';
import { useSpoken } from '../useSpoken';

interface LiveTextProps extends TextProps {
  /** The text that is spoken. While it is empty, nothing is. */
  text: string;
}

/**
 * A text that a screen reader says when it appears or changes. On a phone we tell the screen reader to; in a
 * browser it watches the text by itself, and breaks off what it was saying for `role="alert"`. Give children to
 * draw the same words in several styles.
 */
export function LiveText({ text, children = text, style, ...rest }: LiveTextProps) {
  useSpoken(text);
  const urgency = rest.role === 'alert' ? 'assertive' : 'polite';
  return (
    // eslint-disable-next-line no-restricted-syntax -- a browser's screen reader watches the text by this
    <Text aria-live={text ? urgency : 'off'} {...rest} style={[directionStyleOf(text), style]}>
      {children}
    </Text>
  );
}
