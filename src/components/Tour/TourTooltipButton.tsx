/*
 * Draws a text button from a `Touchable` around a `Text`. The remaining props go to the `Text`
 * after its defaults, so a caller can add `bold` or switch off `secondary`.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { Text, type TextProps } from '../Text';
import { Touchable } from '../Touchable';

/**
 * `onPress` is taken out of the text's props because the box handles the press, not the letters
 * alone.
 */
interface TourTooltipButtonProps extends Omit<TextProps, 'onPress'> {
  onPress: () => void;
  wrapperStyle?: StyleProp<ViewStyle>;
}

export function TourTooltipButton({ onPress, wrapperStyle, ...text }: TourTooltipButtonProps) {
  return (
    <Touchable role="button" onPress={onPress} style={[styles.box, wrapperStyle]}>
      <Text h4 secondary {...text} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: SIZES.TOUCH_TARGET, paddingHorizontal: SIZES.BASE, justifyContent: 'center' },
});
