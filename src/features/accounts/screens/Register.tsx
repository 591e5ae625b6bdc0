import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { DOBInput } from '@/components/DOBInput';
import { GenderChoice } from '@/components/GenderChoice';
import { Input } from '@/components/Input';
import { PhoneInput } from '@/components/PhoneInput';
import type { Form } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { SocialProvider } from '@/platform/socialSignIn/types';
import { FieldPanel } from '../components/FieldPanel';
import { NewPasswordFields } from '../components/NewPasswordFields';
import { OtherWayIn } from '../components/OtherWayIn';
import { SocialButtons } from '../components/SocialButtons';
import { TextLink } from '../components/TextLink';
import type { Registration } from '../rules/registration';

interface RegisterProps {
  form: Form<Registration>;
  /** Locks the typed fields, so that what is sent is what was checked. */
  busy: boolean;
  /** Checks the form and, when all is well, leads to the code step. */
  validateData: () => void;
  onRegisterDoctor: () => void;
  onSocial: (provider: SocialProvider) => void;
  onLogin: () => void;
}

export function Register({ form, busy, validateData, onRegisterDoctor, onSocial, onLogin }: RegisterProps) {
  const { value: dob, ...dobField } = form.field('dob');
  const nameField = (label: string) =>
    ({ label, placeholder: label, autoCapitalize: 'none', autoCorrect: false, editable: !busy }) as const;

  return (
    <>
      <FieldPanel>
        <Input
          {...form.textField('firstName')}
          {...form.leadsTo('lastName')}
          {...nameField(t('registerDetails:firstName'))}
          autoComplete="given-name"
        />
        <Input
          {...form.textField('lastName')}
          {...form.leadsTo('phone')}
          {...nameField(t('registerDetails:lastName'))}
          autoComplete="family-name"
        />
        <PhoneInput
          {...form.field('phone')}
          {...form.leadsTo('password')}
          label={t('settingsScreen:mobileNumber')}
          placeholder={t('settingsScreen:mobileNumber')}
          editable={!busy}
        />
        <NewPasswordFields
          {...form.field('password')}
          label={t('registerScreen:password')}
          confirmationLabel={t('registerScreen:confirmPassword')}
          editable={!busy}
          blurOnSubmit
          onSubmitEditing={form.leadsTo('dob').onSubmitEditing}
        />
        <DOBInput DOB={dob} {...dobField} />
        <GenderChoice {...form.field('gender')} />
      </FieldPanel>
      <Button
        secondary
        main
        width="80%"
        text={t('loginScreen:register')}
        loading={busy}
        disabled={busy}
        onPress={validateData}
        style={styles.register}
      />
      <TextLink h4 onPress={onRegisterDoctor} style={styles.doctorLink}>
        {t('loginScreen:registerDoctor')}
      </TextLink>
      <SocialButtons title={t('registerScreen:registerUsing')} disabled={busy} onPress={onSocial} />
      <OtherWayIn
        question={t('registerScreen:alreadyRegistered')}
        link={t('registerScreen:loginNow')}
        disabled={busy}
        onPress={onLogin}
      />
    </>
  );
}

const styles = StyleSheet.create({
  register: { alignSelf: 'center', marginTop: SIZES.BASE, marginBottom: SIZES.BASE * 0.75 },
  doctorLink: { paddingHorizontal: SIZES.BASE * 2 },
});
