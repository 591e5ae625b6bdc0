/*
 * Draws a card with one main text and, if given, an icon, a title and a subtext, on a Tile that
 * takes the press. The row flag decides the layout: it places the icon and picks the margins and
 * the alignment of the subtext. The caller's styles stand last in each style list, so they win
 * over the card's own.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { COLORS, SIZES, textGrowth } from '@/foundation/theme';
import { Text } from '../Text';
import { wordFit } from '../Text/wordFit';
import { Tile, type TileProps } from '../Tile';

interface IconTextCardProps extends Pick<TileProps, 'onPress' | 'disabled' | 'style' | 'accessibilityLabel'> {
  icon?: ReactNode;
  /**
   * Left out when empty. It is asked to be white as soon as the card has a colour of its own.
   */
  title?: string;
  /**
   * Unlike title and subtext, this is drawn even when empty. If it may take one line only, its
   * font is allowed to shrink to fit.
   */
  text?: string;
  /** How many lines `text` may take. */
  numberOfLines?: number;
  subtext?: string;
  /** Puts the icon beside the texts instead of above them. */
  row?: boolean;
  /** The colour of the card. */
  color?: string;
  /**
   * Reaches the main text only: the title does not get it, and the subtext is centred whenever row
   * is off.
   */
  center?: boolean;
  left?: boolean;
  /**
   * Set as both minimum and maximum, which overrides the card's own width of 100%. A width of 0
   * counts as not given.
   */
  width?: DimensionValue;
  /**
   * Works like width, and so also replaces the card's usual height limit.
   */
  height?: DimensionValue;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  subTextStyle?: StyleProp<TextStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
}

export function IconTextCard(props: IconTextCardProps) {
  const {
    icon,
    title,
    text = '',
    numberOfLines = 1,
    subtext,
    row,
    color,
    center,
    left,
    width,
    height,
  } = props;
  // Title and main text both take this margin. In a column the main text is therefore also set
  // apart from the title above it, while in a row both move away from the icon.
  const fromIcon = row ? styles.besideIcon : styles.underIcon;

  return (
    <Tile
      aria-label={props.accessibilityLabel}
      disabled={props.disabled}
      onPress={props.onPress}
      style={[
        styles.card,
        row && styles.row,
        !!color && { backgroundColor: color },
        !!width && { minWidth: width, maxWidth: width },
        !!height && { minHeight: height, maxHeight: height },
        props.style,
      ]}
    >
      {!!icon && (
        <View style={[styles.circle, !color && styles.tinted, props.iconContainerStyle]}>{icon}</View>
      )}
      <View style={[row ? styles.textsInRow : styles.textsInColumn, props.textContainerStyle]}>
        {!!title && (
          <Text h4 left={left} white={!!color} numberOfLines={1} style={[fromIcon, props.titleStyle]}>
            {title}
          </Text>
        )}
        <Text
          h3
          center={center}
          left={left}
          numberOfLines={numberOfLines}
          adjustsFontSizeToFit={numberOfLines === 1}
          {...wordFit(text)}
          style={[fromIcon, props.textStyle]}
        >
          {text}
        </Text>
        {!!subtext && (
          <Text
            h4
            center={!row}
            left={left}
            numberOfLines={1}
            style={[row && styles.besideIcon, props.subTextStyle]}
          >
            {subtext}
          </Text>
        )}
      </View>
    </Tile>
  );
}

/**
 * The sheet is built once, when the module loads, so textGrowth() is read then and not at each
 * render.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxHeight: 160 * textGrowth(),
    marginVertical: 5,
    paddingHorizontal: 15,
    paddingVertical: 10,
  },
  row: { flexDirection: 'row' },
  circle: { maxWidth: 100, padding: 5, borderRadius: 100, alignItems: 'center', justifyContent: 'center' },
  tinted: { backgroundColor: COLORS.GREY_LIGHT },
  textsInRow: { flex: 1 },
  textsInColumn: { maxWidth: '100%' },
  besideIcon: { marginStart: SIZES.BASE / 2 },
  underIcon: { marginTop: SIZES.BASE / 2 },
});
