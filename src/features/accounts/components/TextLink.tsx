/*
 * Makes a text pressable by wrapping it in a button that carries the press, the disabled state and
 * the dimming.
 */
import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { SIZES, Theme } from '@/foundation/theme';

/** Words that can be pressed, as high as a fingertip. */
export function TextLink({ onPress, disabled, ...text }: TextProps & { onPress: () => void }) {
  // The caller's text props are spread last, so they can override `secondary` and `center`.
  return (
    <Touchable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.link, disabled && styles.disabled]}
    >
      <Text secondary center {...text} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: SIZES.TOUCH_TARGET },
  disabled: { opacity: Theme.DISABLE_BTN_OPACITY },
});
