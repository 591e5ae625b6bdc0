import { useState, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ErrorText } from '@/components/ErrorText';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useFieldHandle } from '@/components/useFieldHandle';
import type { FieldHandle } from '@/foundation/forms/FieldHandle';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { styles } from './styles';
import { useFieldGrowth } from './useFieldGrowth';

export interface InputProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<FieldHandle>;
  label?: string;
  /** For a field on a dark ground. */
  whiteLabel?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  /** Shows the toggle that hides and reveals the text, in place of `right`. */
  secureTextEntry?: boolean;
  /** The text starts hidden. */
  password?: boolean;
  error?: string | null;
  /** Marks the field as wrong without a message, for when the message stands elsewhere. */
  wrong?: boolean;
  errorStyle?: StyleProp<TextStyle>;
  /** Before the text. */
  left?: ReactNode;
  /** After the text. */
  right?: ReactNode;
  /** The least height. The field grows with a longer text, so that no word is hidden. */
  height?: number;
  /** The field cannot be edited and is drawn faint. With `editable={false}` alone it is not faint. */
  disable?: boolean;
  /** Styles both the wrapper and the bordered row. */
  style?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
}

export function Input({
  ref,
  label,
  whiteLabel,
  labelStyle,
  secureTextEntry,
  password = false,
  error,
  wrong = !!error,
  errorStyle,
  left,
  right,
  height,
  disable,
  style,
  wrapperStyle,
  textInputStyle,
  onFocus,
  onBlur,
  ...rest
}: InputProps) {
  const { control, box } = useFieldHandle<TextInput>(ref);
  const [focused, setFocused] = useState(false);
  const [hidden, setHidden] = useState(password);
  const resting = StyleSheet.flatten(style)?.borderColor ?? COLORS.INPUT_BORDER;
  const fieldStyle = [
    styles.field,
    rest.multiline ? styles.severalLines : styles.oneLine,
    !rest.value && styles.empty,
    textInputStyle,
  ];
  const growth = useFieldGrowth({ ...rest, style: fieldStyle });
  const border = { borderColor: focused ? COLORS.BLUE : resting };

  const name = rest.accessibilityLabel ?? (label || rest.placeholder);
  return (
    <View ref={box} collapsable={false} style={[styles.wrapper, wrapperStyle, style]}>
      {!!label && (
        <Text
          h5
          left
          white={whiteLabel}
          style={[styles.label, wrong && !whiteLabel && styles.wrongLabel, labelStyle]}
        >
          {label}
        </Text>
      )}
      <View
        style={[
          styles.row,
          border,
          disable && !rest.editable && styles.locked,
          style,
          !!height && { height: 'auto', minHeight: height },
          wrong && styles.wrong,
        ]}
      >
        {!!left && <View style={[styles.section, styles.before, border]}>{left}</View>}
        <TextInput
          ref={control}
          aria-label={name}
          aria-invalid={wrong}
          accessibilityHint={error || undefined}
          placeholderTextColor={COLORS.LIGHT_GRAY}
          clearButtonMode="while-editing"
          secureTextEntry={hidden}
          // A revealed password must not be corrected, or learnt by the keyboard.
          {...(password && { autoCapitalize: 'none', autoCorrect: false })}
          editable={!disable}
          // On an iPhone the page follows the caret only if the field itself does not scroll.
          scrollEnabled={!rest.multiline}
          textAlignVertical={rest.multiline ? 'top' : 'center'}
          style={fieldStyle}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          {...(!rest.multiline && growth)}
          {...rest}
        />
        {secureTextEntry ? (
          <Touchable
            role="button"
            aria-label={t(hidden ? 'Generic:showPassword' : 'Generic:hidePassword')}
            onPress={() => setHidden(!hidden)}
            hitSlop={2}
            style={[styles.section, styles.after, border]}
          >
            <Icon name={hidden ? 'eye' : 'eyeOff'} />
          </Touchable>
        ) : (
          !!right && <View style={[styles.section, styles.after, border]}>{right}</View>
        )}
      </View>
      <ErrorText error={error} about={name} style={errorStyle} />
    </View>
  );
}
