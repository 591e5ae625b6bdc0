import { Input, type InputProps } from '@/components/Input';
import { t, type TranslationKey } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';

interface TextFieldProps extends Omit<InputProps, 'label' | 'placeholder'> {
  label: TranslationKey;
  /** Without it the label is also the placeholder. */
  placeholder?: TranslationKey;
}

export const TextField = ({ label, placeholder = label, ...input }: TextFieldProps) => (
  <Input
    label={t(label)}
    placeholder={t(placeholder)}
    height={input.multiline ? SIZES.BASE * 6 : undefined}
    {...input}
  />
);
