import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { ErrorText } from '@/components/ErrorText';
import { PhoneInput, type PhoneEntry } from '@/components/PhoneInput';
import { Radio } from '@/components/Radio';
import type { Form } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { SocialProvider } from '@/platform/socialSignIn/types';
import { FieldPanel } from '../components/FieldPanel';
import { ForgotPasswordModal } from '../components/ForgotPasswordModal';
import { OtherWayIn } from '../components/OtherWayIn';
import { PasswordInput } from '../components/PasswordInput';
import { SocialButtons } from '../components/SocialButtons';
import { TextLink } from '../components/TextLink';

export interface LoginValues {
  phone: PhoneEntry;
  password: string;
}

interface LoginProps {
  form: Form<LoginValues>;
  loginError: string;
  rememberMe: boolean;
  loading: boolean;
  onRememberMe: (rememberMe: boolean) => void;
  loginUser: () => void;
  onSocial: (provider: SocialProvider) => void;
  onRegister: () => void;
}

export function Login(props: LoginProps) {
  const { form, loading, loginUser } = props;
  const [isRecovering, setIsRecovering] = useState(false);

  function openRecovery() {
    form.clearErrors();
    setIsRecovering(true);
  }

  return (
    <>
      <FieldPanel>
        <PhoneInput
          {...form.field('phone')}
          {...form.leadsTo('password')}
          label={t('settingsScreen:mobileNumber')}
          placeholder={t('registerScreen:phone')}
        />
        <PasswordInput
          {...form.textField('password')}
          label={t('loginScreen:enterPassword')}
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={loginUser}
        />
        {!!props.loginError && (
          <View style={styles.loginError}>
            <ErrorText error={props.loginError} />
          </View>
        )}
      </FieldPanel>
      <Radio
        label={t('loginScreen:rememberMe')}
        checkValue={props.rememberMe}
        onChange={props.onRememberMe}
        containerStyle={styles.rememberMe}
        labelStyle={styles.rememberMeLabel}
      />
      <TextLink h2 onPress={openRecovery}>
        {t('loginScreen:forgetPassword')}
      </TextLink>
      <Button
        secondary
        main
        width="80%"
        text={t('loginScreen:login')}
        loading={loading}
        disabled={loading}
        onPress={loginUser}
        style={styles.login}
      />
      <SocialButtons title={t('loginScreen:signinWith')} disabled={loading} onPress={props.onSocial} />
      <OtherWayIn
        question={t('loginScreen:noAccount')}
        link={t('loginScreen:register')}
        disabled={loading}
        onPress={props.onRegister}
      />
      <ForgotPasswordModal visible={isRecovering} onHide={() => setIsRecovering(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  // The message is close under the password, where that field's own message would be.
  loginError: { marginTop: -SIZES.BASE, marginBottom: SIZES.INPUT_MARGIN_BOTTOM },
  rememberMe: { marginTop: SIZES.BASE / 2 },
  rememberMeLabel: { fontSize: SIZES.H5, lineHeight: SIZES.H5 * 1.5 },
  login: { alignSelf: 'center', marginTop: SIZES.BASE / 2 },
});
