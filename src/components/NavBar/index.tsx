/*
 * Lays out a row of three flexible parts: a start slot, a middle for the title and an end slot. A
 * string title is wrapped in a one-line heading that shrinks to fit, while a node of another kind
 * is placed in the middle as it is. The caller's styles come last in their arrays, so they
 * override the built-in ones.
 */
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';
import { Text } from '../Text';

export interface NavBarProps {
  /** The start slot: on the right in Arabic. */
  left?: ReactNode;
  /**
   * Wins over `left`: a node passed together with this flag is not rendered, so it also loses its
   * state.
   */
  hideLeft?: boolean;
  leftStyle?: StyleProp<ViewStyle>;
  /**
   * An empty string renders no heading at all. A node that is not a string gets neither
   * `titleStyle` nor the heading role, so it has to bring its own.
   */
  title?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  right?: ReactNode;
  hideRight?: boolean;
  rightStyle?: StyleProp<ViewStyle>;
  /**
   * Leaves out the white background; `style` can still set another.
   */
  transparent?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** An empty slot keeps its width, so the title stays centred. */
export function NavBar(props: NavBarProps) {
  const { left, hideLeft, leftStyle, title, titleStyle, right, hideRight, rightStyle } = props;
  return (
    <View style={[styles.bar, !props.transparent && styles.opaque, props.style]}>
      <View style={[styles.slot, styles.start, leftStyle]}>{!hideLeft && left}</View>
      <View style={[styles.middle, typeof title === 'string' && styles.wide]}>
        {typeof title === 'string'
          ? title !== '' && (
              <Text
                center
                role="heading"
                numberOfLines={1}
                adjustsFontSizeToFit
                style={[styles.title, titleStyle]}
              >
                {title}
              </Text>
            )
          : title}
      </View>
      <View style={[styles.slot, styles.end, rightStyle]}>{!hideRight && right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    minHeight: SIZES.BASE * (Platform.OS === 'ios' ? 5.125 : 4.125),
  },
  opaque: { backgroundColor: COLORS.WHITE },
  slot: { flexDirection: 'row', alignItems: 'center' },
  start: {
    flex: SIZES.NAVBAR_LEFT_FLEX,
    height: SIZES.NAVBAR_LEFT_HEIGHT,
    marginStart: SIZES.NAVBAR_LEFT_MARGIN,
  },
  end: {
    flex: SIZES.NAVBAR_RIGHT_FLEX,
    height: SIZES.NAVBAR_RIGHT_HEIGHT,
    marginEnd: SIZES.NAVBAR_RIGHT_MARGIN,
    justifyContent: 'center',
  },
  middle: { flex: SIZES.NAVBAR_TITLE_FLEX, alignItems: 'center', justifyContent: 'center' },
  // A long title may reach into the room that the slots leave beside their icons.
  wide: { marginHorizontal: -12 },
  title: { alignSelf: 'stretch', fontSize: SIZES.NAVBAR_TITLE_TEXT, color: COLORS.BLACK },
});
