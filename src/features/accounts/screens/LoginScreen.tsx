import { useState } from 'react';
import { emptyPhone, phoneError } from '@/components/PhoneInput';
import { failureText } from '@/foundation/api';
import { required } from '@/foundation/forms/required';
import { useForm, type FormErrors } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { logEvent } from '@/platform/analytics';
import type { SocialProvider } from '@/platform/socialSignIn/types';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite } from '@/store/useWrite';
import { AuthPage } from '../components/AuthPage';
import { useSocialLogin } from '../hooks/useSocialLogin';
import { areCredentialsRefused } from '../state/authenticate';
import { signInByPhone } from '../state/signIn';
import { Login, type LoginValues } from './Login';

const errorText = (failure: unknown) =>
  areCredentialsRefused(failure) ? t('loginScreen:loginErrorPhone') : failureText(failure);

function firstError({ phone, password }: LoginValues): FormErrors<LoginValues> {
  if (phoneError(phone)) return { phone: phoneError(phone) };
  return { password: required(password) };
}

export function LoginScreen({ navigation }: ScreenProps<'Login'>) {
  const form = useForm({ phone: emptyPhone('LY'), password: '' }, firstError);
  const [rememberMe, setRememberMe] = useState(false);
  // The message is shown until the user edits the form again, so we note the `edits` that it came with.
  const [failure, setFailure] = useState<{ message: string; edits: typeof form.edits }>();
  const show = (message: string) => setFailure({ message, edits: form.edits });
  const byPhone = useWrite(signInByPhone, { errorText, onError: (thrown) => show(errorText(thrown)) });
  const social = useSocialLogin(
    () => navigation.navigate('Register'),
    (thrown) => show(failureText(thrown)),
  );
  // `loading` comes from the store, because the registration page may have sent a request, too.
  const loading = useAppSelector((state) => state.LoginReducer.loading) || social.isBusy;

  function signIn() {
    if (loading) return;
    setFailure(undefined);
    form.submit(({ phone, password }) => {
      logEvent('login', { type: 'phone', status: 'login worked' });
      byPhone.send({ user: { phoneNumber: phone.international, password, rememberMe } });
    });
  }

  function signInWith(provider: SocialProvider) {
    setFailure(undefined);
    form.clearErrors();
    social.start(provider);
  }

  function register() {
    logEvent('onboarding', { type: 'Registration Started' });
    navigation.navigate('Register');
  }

  return (
    <AuthPage title={t('loginScreen:gladBack')} loading={loading}>
      <Login
        form={form}
        loginError={(failure?.edits === form.edits && failure?.message) || ''}
        rememberMe={rememberMe}
        loading={loading}
        onRememberMe={setRememberMe}
        loginUser={signIn}
        onSocial={signInWith}
        onRegister={register}
      />
    </AuthPage>
  );
}
