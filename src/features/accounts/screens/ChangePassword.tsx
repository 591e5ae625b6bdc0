import { Button } from '@/components/Button';
import type { Form } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { FieldPanel } from '../components/FieldPanel';
import { FormCard } from '../components/FormCard';
import { PasswordInput } from '../components/PasswordInput';
import type { PasswordChange } from '../rules/newPassword';

interface ChangePasswordProps {
  form: Form<PasswordChange>;
  isLoading: boolean;
  onSave: () => void;
}

export function ChangePassword({ form, isLoading, onSave }: ChangePasswordProps) {
  return (
    <FormCard>
      <FieldPanel>
        <PasswordInput
          {...form.textField('oldPassword')}
          {...form.leadsTo('password')}
          label={t('settingsScreen:oldPassword')}
          autoComplete="current-password"
        />
        <PasswordInput
          {...form.textField('password')}
          {...form.leadsTo('confirmation')}
          label={t('settingsScreen:newPassword')}
          autoComplete="new-password"
        />
        <PasswordInput
          {...form.textField('confirmation')}
          label={t('settingsScreen:newPasswordConfirmation')}
          autoComplete="new-password"
          onSubmitEditing={onSave}
        />
      </FieldPanel>
      <Button
        primary
        main
        text={t('settingsScreen:save')}
        loading={isLoading}
        disabled={isLoading}
        onPress={onSave}
      />
    </FormCard>
  );
}
