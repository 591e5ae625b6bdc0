import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ChoiceRow } from '@/components/ChoiceRow';
import { useChoice, type ChoiceProps } from '@/components/ChoiceRow/useChoice';
import { Icon, type IconProps } from '@/components/Icon';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { colorOf, COLORS, SIZES } from '@/foundation/theme';

interface RadioProps extends ChoiceProps {
  /** The labels of the two genders get a symbol. */
  label?: string;
  /** A name of the palette, such as "primary", or a colour. */
  color?: string;
  /** A palette in which `color` is looked up first. */
  theme?: { COLORS: Record<string, string> };
  /** Draws the dot whatever the value. */
  valueChecked?: boolean;
  /** Blocks presses, and does not change the look. */
  BtnDisabled?: boolean;
  /** Draws the option faint, as one that is not chosen. It can still be pressed, unless `BtnDisabled` is set. */
  disabled?: boolean;
  flexDirection?: ViewStyle['flexDirection'];
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  radioOuterStyle?: StyleProp<ViewStyle>;
  radioInnerStyle?: StyleProp<ViewStyle>;
  /** What a screen reader says, where there is no label. */
  accessibilityLabel?: string;
}

function symbolFor(label?: string): IconProps | undefined {
  if (label === t('registerDetails:male')) return { name: 'male', size: 16, color: COLORS.PRIMARY };
  if (label === t('registerDetails:female')) return { name: 'female', size: 18, color: COLORS.DRIBBBLE };
  return undefined;
}

export function Radio(props: RadioProps) {
  const { label, color = 'primary', theme, disabled } = props;
  const { chosen, toggle } = useChoice(props);
  const dotted = chosen || !!props.valueChecked;
  const tint = disabled ? COLORS.MUTED : (theme?.COLORS[color.toUpperCase()] ?? colorOf(color));
  const symbol = symbolFor(label);

  return (
    <ChoiceRow
      role="radio"
      aria-label={props.accessibilityLabel ?? label}
      aria-checked={dotted}
      disabled={props.BtnDisabled}
      onPress={toggle}
      flexDirection={props.flexDirection}
      style={props.containerStyle}
    >
      <View style={[styles.ring, { borderColor: tint }, props.radioOuterStyle]}>
        {dotted && <View style={[styles.dot, { backgroundColor: tint }, props.radioInnerStyle]} />}
      </View>
      {!!label && (
        <View style={styles.caption}>
          {symbol && <Icon {...symbol} color={disabled ? COLORS.MUTED : symbol.color} />}
          <Text h3 left style={[styles.label, props.labelStyle]}>
            {label}
          </Text>
        </View>
      )}
    </ChoiceRow>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: SIZES.RADIO_WIDTH,
    height: SIZES.RADIO_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: SIZES.RADIO_THICKNESS,
    borderRadius: SIZES.RADIO_WIDTH / 2,
  },
  dot: { width: SIZES.RADIO_WIDTH / 2, height: SIZES.RADIO_HEIGHT / 2, borderRadius: SIZES.RADIO_WIDTH / 4 },
  caption: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flexShrink: 1 },
});
