import { Button } from '@/components/Button';
import { PhoneInput, type PhoneEntry } from '@/components/PhoneInput';
import type { Form } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { FieldPanel } from '../components/FieldPanel';
import { FormCard } from '../components/FormCard';

interface ChangePhoneNumberProps {
  form: Form<{ phone: PhoneEntry }>;
  busy: boolean;
  onVerify: () => void;
}

export function ChangePhoneNumber({ form, busy, onVerify }: ChangePhoneNumberProps) {
  return (
    <FormCard>
      <FieldPanel>
        <PhoneInput
          {...form.field('phone')}
          label={t('settingsScreen:newPhone')}
          placeholder={t('registerScreen:phone')}
          editable={!busy}
          onSubmitEditing={onVerify}
        />
      </FieldPanel>
      <Button
        secondary
        main
        text={t('settingsScreen:verify')}
        loading={busy}
        disabled={busy}
        onPress={onVerify}
      />
    </FormCard>
  );
}
