/*
 * Draws a button whose colour comes from the palette or is used as given, and whose width is a
 * share of the window. The text is put in its letter case first, because it serves both as the
 * visible label and as the name for screen readers. The content and the style list then follow
 * from the flags, and the caller's own style comes last.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  type ActivityIndicatorProps,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { Text } from '@/components/Text';
import { Touchable, type TouchableProps } from '@/components/Touchable';
import { colorOf, COLORS, Layout, SIZES, Theme } from '@/foundation/theme';

interface LetterCase {
  uppercase?: boolean;
  lowercase?: boolean;
  capitalize?: boolean;
}

export interface RoundButtonProps extends TouchableProps, LetterCase {
  /** A name of the palette, such as "primary", or a colour. */
  color: string;
  icon?: ReactNode;
  iconRight?: boolean;
  /** Give an `aria-label` with it: an icon says nothing to a screen reader. */
  onlyIcon?: boolean;
  size?: keyof typeof SHARE_OF_WINDOW;
  round?: boolean;
  outline?: boolean;
  /**
   * On a transparent button this also removes the white border.
   */
  shadowless?: boolean;
  shadowColor?: string;
  loading?: boolean;
  loadingSize?: ActivityIndicatorProps['size'];
  /** The opacity of the button while it is pressed. */
  opacity?: number;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * In a window 400 wide, large gives 360, medium 168 and small 120.
 */
const SHARE_OF_WINDOW = { large: 0.9, medium: 0.42, small: 0.3 };

/**
 * If several flags are set, capitalize wins, then lowercase, then uppercase. Capitalize changes
 * the first letter only: "call Now" becomes "Call Now".
 */
function inCase(text: string, { uppercase, lowercase, capitalize }: LetterCase) {
  if (capitalize) return text.charAt(0).toUpperCase() + text.slice(1);
  if (lowercase) return text.toLowerCase();
  return uppercase ? text.toUpperCase() : text;
}

export function RoundButton({
  color,
  children,
  icon,
  iconRight,
  onlyIcon,
  size = 'medium',
  round,
  outline,
  shadowless,
  shadowColor,
  loading,
  loadingSize,
  opacity,
  uppercase,
  lowercase,
  capitalize,
  textStyle,
  style,
  ...rest
}: RoundButtonProps) {
  const backgroundColor = colorOf(color);
  const transparent = backgroundColor === COLORS.TRANSPARENT;
  // Stays undefined for a colour outside the palette, so the shadow then gets no colour unless
  // `shadowColor` is given.
  const paletteColor = color.toUpperCase() in COLORS ? backgroundColor : undefined;
  // Children other than a string are drawn as they are and give no name, so such a button needs a
  // label from the caller.
  const text =
    typeof children === 'string' ? inCase(children, { uppercase, lowercase, capitalize }) : undefined;

  // The spinner replaces everything, the icon included. It is hidden from screen readers because
  // `aria-busy` on the button already tells of it.
  function content() {
    if (loading) return <ActivityIndicator aria-hidden size={loadingSize} color={COLORS.WHITE} />;
    if (onlyIcon) return icon;
    return (
      <>
        {!iconRight && icon}
        {text === undefined ? (
          children
        ) : (
          <Text h3 white numberOfLines={1} adjustsFontSizeToFit style={[styles.label, textStyle]}>
            {text}
          </Text>
        )}
        {iconRight && icon}
      </>
    );
  }

  // The order matters twice. `rest` is spread after the defaults, so a caller's `aria-label`
  // replaces the one taken from the text. In the style list later entries win: `onlyIcon`
  // overrides the width from `size`, and `outline` overrides the radius of `round`.
  return (
    <Touchable
      role="button"
      aria-label={rest.accessibilityLabel ?? text}
      aria-busy={loading}
      activeOpacity={opacity}
      {...rest}
      style={[
        styles.base,
        { backgroundColor, width: Layout.window.width * SHARE_OF_WINDOW[size] },
        transparent ? !shadowless && styles.bordered : styles.raised,
        round && styles.round,
        (loading || rest.disabled) && styles.dimmed,
        onlyIcon && styles.onlyIcon,
        outline && styles.outline,
        !shadowless && { ...styles.shadow, shadowColor: shadowColor ?? paletteColor },
        style,
      ]}
    >
      {content()}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  base: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.BASE / 4,
    height: SIZES.BUTTON_HEIGHT,
    margin: SIZES.BASE / 2,
    borderRadius: SIZES.BORDER_RADIUS,
    zIndex: 2,
  },
  raised: { elevation: SIZES.ANDROID_ELEVATION },
  bordered: { borderWidth: 1, borderColor: COLORS.WHITE },
  round: { borderRadius: SIZES.BASE * 2 },
  dimmed: { opacity: Theme.DISABLE_BTN_OPACITY },
  onlyIcon: { width: 66, height: 66 },
  outline: { borderWidth: 1, borderColor: COLORS.TERNARY, borderRadius: SIZES.BASE * 3 },
  shadow: {
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: SIZES.OPACITY,
    shadowRadius: SIZES.BUTTON_SHADOW_RADIUS,
  },
  label: { flexShrink: 1 },
});
