import { useRef, type Ref } from 'react';
import type { FieldHandle } from '@/foundation/forms/FieldHandle';
import type { NewPassword } from '../rules/newPassword';
import { PasswordInput } from './PasswordInput';

interface NewPasswordFieldsProps {
  ref?: Ref<FieldHandle>;
  label: string;
  confirmationLabel: string;
  value: NewPassword;
  /** One message serves both fields. */
  error: string;
  autoFocus?: boolean;
  editable?: boolean;
  onChange: (value: NewPassword) => void;
  onSubmitEditing?: () => void;
  /** Hides the keyboard at the return key, for a form whose next field is not typed. */
  blurOnSubmit?: boolean;
}

/** A new password and its confirmation, as one field of a form. */
export function NewPasswordFields({
  confirmationLabel,
  value,
  error,
  onChange,
  onSubmitEditing,
  blurOnSubmit = false,
  ...first
}: NewPasswordFieldsProps) {
  const confirmationInput = useRef<FieldHandle>(null);
  return (
    <>
      <PasswordInput
        {...first}
        autoComplete="new-password"
        returnKeyType="next"
        value={value.password}
        error={error}
        onChangeText={(password) => onChange({ ...value, password })}
        onSubmitEditing={() => confirmationInput.current?.focus()}
      />
      <PasswordInput
        ref={confirmationInput}
        label={confirmationLabel}
        editable={first.editable}
        autoComplete="new-password"
        blurOnSubmit={blurOnSubmit}
        value={value.confirmation}
        error={error}
        onChangeText={(confirmation) => onChange({ ...value, confirmation })}
        onSubmitEditing={onSubmitEditing}
      />
    </>
  );
}
