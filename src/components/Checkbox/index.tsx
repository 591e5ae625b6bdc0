/*
 * A checkbox with a label or picture beside the box and an error below. `useChoice` decides
 * whether the screen's value or the control's own counts, and returns `chosen`, which drives the
 * look and the accessibility state alike. A press on the row runs `toggle`, which reports the
 * opposite value and, without a screen value, also stores it. The error stands outside the
 * pressable row.
 */
import {
  Image,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ChoiceRow } from '@/components/ChoiceRow';
import { useChoice, type ChoiceProps } from '@/components/ChoiceRow/useChoice';
import { ErrorText } from '@/components/ErrorText';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colorOf, COLORS, SIZES } from '@/foundation/theme';

interface CheckboxProps extends ChoiceProps {
  label?: string;
  /** A name of the palette, such as "primary", or a colour. */
  color?: string;
  disabled?: boolean;
  /**
   * Left out, it falls back to `row`; `row-reverse` puts the box after the label.
   */
  flexDirection?: ViewStyle['flexDirection'];
  /** A star before the label. */
  starIcon?: boolean;
  /** The address of a picture, shown where there is no label. */
  image?: string;
  /**
   * Applied after the default size of 200 by 200, so it can change either side.
   */
  imageStyle?: StyleProp<ImageStyle>;
  error?: string;
  labelStyle?: StyleProp<TextStyle>;
  checkboxStyle?: StyleProp<ViewStyle>;
  /** Styles the pressable row. */
  style?: StyleProp<ViewStyle>;
  /**
   * Styles the outer wrapper around the row and the error, including the margin below them.
   */
  mainContainerStyle?: StyleProp<ViewStyle>;
  /** What a screen reader says, where the label alone says too little. */
  accessibilityLabel?: string;
}

export function Checkbox(props: CheckboxProps) {
  const { label, color = 'primary', disabled, starIcon, image } = props;
  // Pass `checkValue` for a value owned by the screen, or only `initialValue` to let the control
  // keep it. `initialValue` is read on the first render alone, so changing it later has no effect.
  const { chosen, toggle } = useChoice(props);
  const tint = colorOf(color);

  // `disabled` mutes the border and the label, but a chosen box keeps its tinted fill, so the
  // choice stays visible. The caption is faint unless the box is both chosen and enabled.
  // `checkboxStyle` comes last and can override the border and the fill.
  return (
    <View style={[styles.wrapper, props.mainContainerStyle]}>
      <ChoiceRow
        role="checkbox"
        aria-label={props.accessibilityLabel ?? label}
        aria-checked={chosen}
        disabled={disabled}
        onPress={toggle}
        flexDirection={props.flexDirection}
        style={props.style}
      >
        <View
          style={[
            styles.box,
            { borderColor: disabled ? COLORS.MUTED : tint },
            chosen && { backgroundColor: tint },
            props.checkboxStyle,
          ]}
        >
          {chosen && <Icon name="check" size={SIZES.ICON} color={COLORS.WHITE} />}
        </View>
        {!!label && (starIcon || !image) && (
          <View style={[styles.caption, (!chosen || disabled) && styles.faint]}>
            {starIcon && <Icon name="star" size={SIZES.ICON} />}
            <Text
              h3
              left
              color={disabled ? COLORS.MUTED : COLORS.BLACK}
              style={[styles.label, props.labelStyle]}
            >
              {label}
            </Text>
          </View>
        )}
        {!label && !!image && <Image source={{ uri: image }} style={[styles.image, props.imageStyle]} />}
      </ChoiceRow>
      <ErrorText error={props.error} about={props.accessibilityLabel ?? label} />
    </View>
  );
}

/**
 * A picture loaded from an address has no size of its own in React Native, so without a width and
 * height it would not show.
 */
const styles = StyleSheet.create({
  wrapper: { marginBottom: SIZES.BASE },
  box: {
    width: SIZES.CHECKBOX_WIDTH,
    height: SIZES.CHECKBOX_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: SIZES.BORDER_WIDTH,
    borderRadius: SIZES.BORDER_RADIUS,
  },
  caption: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE / 4 },
  faint: { opacity: SIZES.OPACITY },
  label: { flexShrink: 1 },
  image: { width: 200, height: 200 },
});
