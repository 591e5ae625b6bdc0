/*
 * Draws a country button and a number field in one box, and reports an edit of either as a whole
 * `PhoneEntry`. The parent holds the value; only the focus and the open list are state here. A new
 * country and new text both go through `readPhone`, which works out the international number again
 * and may itself change the country.
 */
import { useState, type Ref } from 'react';
import { Keyboard, TextInput, View } from 'react-native';
import { t } from '@/foundation/i18n';
import { flagOf } from '@/foundation/location/countries';
import { COLORS, Theme } from '@/foundation/theme';
import { Icon } from '../Icon';
import { useFieldGrowth } from '../Input/useFieldGrowth';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { CountryList } from './CountryList';
import type { PhoneInputProps } from './index';
import { callingCodeOf, readPhone } from './numbering';
import { styles } from './styles';

export { nationalNumberOf } from './numbering';

/** The bordered box of a `PhoneInput`. */
export function CountryAndNumber({
  label,
  value,
  onChange,
  error,
  ...input
}: Omit<PhoneInputProps, 'ref'> & { ref: Ref<TextInput> }) {
  const [focused, setFocused] = useState(false);
  const [isChoosing, setIsChoosing] = useState(false);
  // Spread after `input` on the field, so what the hook returns wins over a caller's prop of the
  // same name.
  const growth = useFieldGrowth({ ...input, value: value.text, style: styles.number });
  const callingCode = callingCodeOf(value.country);

  function openList() {
    Keyboard.dismiss();
    setIsChoosing(true);
  }

  // Reads the text already typed again under the new country: 416 555 0123 is no number for US,
  // but gives +14165550123 once CA is chosen. A text with its own calling code outweighs the
  // choice: with +218910000001 in the field, choosing IT leads back to LY.
  function choose(country: string) {
    setIsChoosing(false);
    onChange(readPhone(country, value.text));
  }

  return (
    <View style={[styles.row, focused && styles.focused, !!error && styles.wrong]}>
      <Touchable
        role="button"
        aria-label={`${t('changePhone:countryCode')}, ${callingCode}`}
        aria-expanded={isChoosing}
        disabled={input.editable === false}
        onPress={openList}
        activeOpacity={Theme.PRESSED_OPACITY}
        style={styles.country}
      >
        <Text h2>{flagOf(value.country)}</Text>
        <Text h4 style={styles.callingCode}>
          {callingCode}
        </Text>
        <Icon name="chevronDown" size={18} />
      </Touchable>
      <View style={styles.divider} />
      <TextInput
        {...input}
        {...growth}
        aria-label={label}
        aria-invalid={!!error}
        accessibilityHint={error || undefined}
        keyboardType="phone-pad"
        autoComplete="tel"
        blurOnSubmit={false}
        placeholderTextColor={COLORS.LIGHT_GRAY}
        value={value.text}
        onChangeText={(text) => onChange(readPhone(value.country, text))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
      {isChoosing && (
        <CountryList chosen={value.country} onChoose={choose} onClose={() => setIsChoosing(false)} />
      )}
    </View>
  );
}
