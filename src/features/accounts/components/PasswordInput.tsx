import { Input, type InputProps } from '@/components/Input';

/** A hidden text with the eye that shows it. The label is also the placeholder. */
export function PasswordInput(props: InputProps & { label: string }) {
  return <Input password secureTextEntry blurOnSubmit={false} placeholder={props.label} {...props} />;
}
