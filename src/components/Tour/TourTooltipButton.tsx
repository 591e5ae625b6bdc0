import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { Text, type TextProps } from '../Text';

interface TourTooltipButtonProps extends Omit<TextProps, 'onPress'> {
  onPress: () => void;
  wrapperStyle?: StyleProp<ViewStyle>;
}

export function TourTooltipButton({ onPress, wrapperStyle, ...text }: TourTooltipButtonProps) {
  return (
    <TouchableOpacity role="button" activeOpacity={0.8} onPress={onPress} style={[styles.box, wrapperStyle]}>
      <Text h4 secondary {...text} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: SIZES.TOUCH_TARGET, paddingHorizontal: SIZES.BASE, justifyContent: 'center' },
});
