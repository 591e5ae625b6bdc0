import { Icon } from '@/components/Icon';
import { Input, type InputProps } from '@/components/Input';
import { COLORS } from '@/foundation/theme';

/** A value that is there to be read, so a lock says that it cannot change, and its text is not faint. */
export const FixedField = (props: Pick<InputProps, 'label' | 'value'>) => (
  <Input {...props} editable={false} tabIndex={-1} right={<Icon name="lock" color={COLORS.TEXT_PRIMARY} />} />
);
