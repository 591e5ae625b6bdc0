import { Input, type InputProps } from '@/components/Input';
import { t } from '@/foundation/i18n';
import { typedYear } from '../state/years';

/** Takes digits only. */
export function YearInput({ onChangeText, ...input }: InputProps) {
  const label = t('doctorCard:years').trim();

  function take(text: string) {
    const year = typedYear(text);
    if (year !== undefined) onChangeText?.(year);
  }

  return <Input label={label} placeholder={label} keyboardType="number-pad" onChangeText={take} {...input} />;
}
