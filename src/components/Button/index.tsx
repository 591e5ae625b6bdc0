import type { ReactNode, Ref } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { COLORS, slopFor } from '@/foundation/theme';
import { SoonBadge } from './SoonBadge';
import { HEIGHTS, styles } from './styles';
import { variantOf, type VariantProps } from './variant';

export interface ButtonProps extends VariantProps {
  ref?: Ref<View>;
  text?: string;
  onPress?: () => void;
  small?: boolean;
  /** The one main action of a screen: full width, higher, with a larger label. */
  main?: boolean;
  /** Does not block presses: pass `disabled` with it, or a second tap acts twice. */
  loading?: boolean;
  disabled?: boolean;
  width?: DimensionValue;
  height?: number;
  style?: StyleProp<ViewStyle>;
  /** A filled button's label is white only without a `textStyle`, so give a colour in it. */
  textStyle?: StyleProp<TextStyle>;
  left?: ReactNode;
  right?: ReactNode;
  shadow?: boolean;
  shadowColor?: string;
  soonIcon?: boolean;
  soonIconStyle?: StyleProp<ViewStyle>;
  /** What a screen reader says, where `text` alone says too little. */
  accessibilityLabel?: string;
  /** Goes to the label, not to the button. */
  testID?: string;
}

/** Grows to fill the free space of its row. */
export function Button({ ref, ...props }: ButtonProps) {
  const { text, small, main, outline, loading, disabled, width, textStyle, soonIcon } = props;
  const variant = variantOf(props);
  const height = props.height || HEIGHTS[small ? 'small' : main ? 'main' : 'regular'];
  const shadowColor = props.shadowColor ?? variant.fill ?? COLORS.PRIMARY;

  return (
    <Touchable
      ref={ref}
      testID="buttonContainer"
      role="button"
      aria-label={props.accessibilityLabel ?? (soonIcon ? undefined : text)}
      aria-busy={loading}
      disabled={disabled}
      onPress={() => props.onPress?.()}
      hitSlop={slopFor(height)}
      style={[
        styles.base,
        small && styles.small,
        main && styles.main,
        { minHeight: height, maxHeight: height, backgroundColor: variant.fill },
        props.shadow && { ...styles.shadow, shadowColor },
        outline && { borderWidth: small ? 1.5 : 2, borderColor: variant.border },
        (loading || disabled) && styles.dimmed,
        !!width && { minWidth: width, maxWidth: width },
        props.style,
      ]}
    >
      {/* The content stays in place under the spinner, so that a busy button keeps its width. */}
      <View style={[styles.content, loading && styles.unseen]}>
        {props.left}
        {!!text && (
          <Text
            testID={props.testID}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[
              styles.label,
              variant.fill === COLORS.RED && styles.labelOnRed,
              main && styles.mainLabel,
              small && styles.smallLabel,
              !outline && !textStyle && styles.whiteLabel,
              !!variant.label && { color: variant.label },
              textStyle,
            ]}
          >
            {text}
          </Text>
        )}
        {props.right}
      </View>
      {soonIcon && <SoonBadge small={small} style={props.soonIconStyle} />}
      {loading && <ActivityIndicator aria-hidden color={variant.spinner} style={StyleSheet.absoluteFill} />}
    </Touchable>
  );
}
