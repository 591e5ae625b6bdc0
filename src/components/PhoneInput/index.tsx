import { lazy, Suspense, type Ref } from 'react';
import { View, type TextInput, type TextInputProps } from 'react-native';
import type { FieldHandle } from '@/foundation/forms/FieldHandle';
import { COLORS } from '@/foundation/theme';
import { ErrorText } from '../ErrorText';
import { Text } from '../Text';
import { useFieldHandle } from '../useFieldHandle';
import type { PhoneEntry } from './PhoneEntry';
import { styles } from './styles';

export { emptyPhone, phoneError, type PhoneEntry } from './PhoneEntry';

export interface PhoneInputProps extends Pick<
  TextInputProps,
  'placeholder' | 'onSubmitEditing' | 'returnKeyType' | 'autoFocus' | 'editable'
> {
  ref?: Ref<FieldHandle>;
  label: string;
  /** Starts as `emptyPhone(country)`. */
  value: PhoneEntry;
  onChange: (entry: PhoneEntry) => void;
  error?: string;
}

const loadField = () => import('./CountryAndNumber');
const CountryAndNumber = lazy(async () => ({ default: (await loadField()).CountryAndNumber }));

/** The digits to dial for a number that may never have gone through the field, such as one from a profile. */
export const nationalNumberOf = async (country: string, text: string) =>
  (await loadField()).nationalNumberOf(country, text);

/** A country with its calling code, and a national number. Reads left to right in both languages. */
export function PhoneInput({ ref, ...props }: PhoneInputProps) {
  const { control, box } = useFieldHandle<TextInput>(ref);
  return (
    <View ref={box} collapsable={false} style={styles.wrapper}>
      <Text h5 left color={props.error ? COLORS.WRONG_LABEL : undefined} style={styles.label}>
        {props.label}
      </Text>
      <Suspense fallback={<View style={styles.row} />}>
        <CountryAndNumber {...props} ref={control} />
      </Suspense>
      <ErrorText error={props.error} about={props.label} />
    </View>
  );
}
