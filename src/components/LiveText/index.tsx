import { Text, type TextProps } from '../Text';
import { useSpoken } from '../useSpoken';

interface LiveTextProps extends TextProps {
  text: string;
}

/**
 * A text that a screen reader speaks when it appears or changes: a phone's is told to, a browser's watches it. With the
 * role of an alert a browser's breaks off what it was saying. Children draw the same words in several styles.
 */
export function LiveText({ text, children = text, ...rest }: LiveTextProps) {
  useSpoken(text);
  return (
    // eslint-disable-next-line no-restricted-syntax -- the browser's half
    <Text aria-live={rest.role === 'alert' ? 'assertive' : 'polite'} {...rest}>
      {children}
    </Text>
  );
}
