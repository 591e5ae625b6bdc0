import { use } from 'react';
import {
  StyleSheet,
  Text as NativeText,
  type StyleProp,
  type TextProps as NativeTextProps,
  type TextStyle,
} from 'react-native';
import { shrinkToFit } from '@/platform/textFit';
import { styles } from './styles';
import { TextGrowthContext } from './TextGrowth';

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

/** A long word in larger letters than these does not fit a narrow phone. */
const LARGEST_FONT_SIZE = 28;
/** A text that shrinks to fit stands in a row that does not grow in height, so it may grow only this much. */
const MOST_GROWTH_IN_ROW = 1.6;

/**
 * How far a text may grow with the system's text size. An inner text without a size of its own grows with the
 * outer one.
 */
function limitOf(style: StyleProp<TextStyle>, shrinks = false) {
  const { fontSize } = StyleSheet.flatten(style);
  const most = fontSize && Math.max(LARGEST_FONT_SIZE / fontSize, 1.3);
  return shrinks ? Math.min(most ?? MOST_GROWTH_IN_ROW, MOST_GROWTH_IN_ROW) : most;
}

export function Text({ color, fontWeight, style, numberOfLines, ...rest }: TextProps) {
  // A text gets more lines as its letters grow, so that what shows whole at the usual size still does.
  const growth = use(TextGrowthContext);
  const shrinks = rest.adjustsFontSizeToFit;
  const flagged: TextStyle[] = [styles.base];
  for (const flag of FLAGS) {
    if (rest[flag]) flagged.push(styles[flag]);
    delete rest[flag];
  }
  const look = [flagged, !!color && { color }, style, !!fontWeight && { fontWeight }];
  return (
    <NativeText
      ref={shrinks ? shrinkToFit : undefined}
      minimumFontScale={0.7 / growth}
      maxFontSizeMultiplier={growth > 1 ? limitOf(look, shrinks) : undefined}
      numberOfLines={numberOfLines && !shrinks ? Math.ceil(numberOfLines * growth) : numberOfLines}
      {...rest}
      style={look}
    />
  );
}
