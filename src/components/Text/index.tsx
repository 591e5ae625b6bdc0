import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';
import { shrinkToFit } from '@/platform/textFit';
import { styles } from './styles';

// In the order of their precedence: a later flag wins.
const FLAGS = [
  'center',
  'left',
  'right',
  'h1',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'hS',
  'hl',
  'hxl',
  'muted',
  'white',
  'red',
  'secondary',
  'ternary',
  'medium',
  'bold',
  'underline',
  'italic',
] as const;

export interface TextProps extends NativeTextProps, Partial<Record<(typeof FLAGS)[number], boolean>> {
  /** Wins over every colour flag. */
  color?: string | null;
  /** Wins over everything, `style` included. */
  fontWeight?: TextStyle['fontWeight'];
}

export function Text({ color, fontWeight, style, ...rest }: TextProps) {
  const flagged: TextStyle[] = [styles.base];
  for (const flag of FLAGS) {
    if (rest[flag]) flagged.push(styles[flag]);
    delete rest[flag];
  }
  return (
    <NativeText
      ref={rest.adjustsFontSizeToFit ? shrinkToFit : undefined}
      minimumFontScale={0.7}
      {...rest}
      style={[flagged, !!color && { color }, style, !!fontWeight && { fontWeight }]}
    />
  );
}
