import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { emptyPhone, phoneError } from '@/components/PhoneInput';
import { failureText } from '@/foundation/api';
import { isRefusal } from '@/foundation/api/AuthApi';
import { useForm, type FormErrors } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { logEvent } from '@/platform/analytics';
import type { SocialProvider } from '@/platform/socialSignIn/types';
import { loginUser } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import { AuthPage } from '../components/AuthPage';
import { useSignInFailure } from '../hooks/useSignInFailure';
import { useSocialLogin } from '../hooks/useSocialLogin';
import { Login, type LoginValues } from './Login';

interface Attempt {
  by: 'phone' | 'social';
  /** The message stands until the form holds other values than these. */
  failure?: { message: string; values: LoginValues };
}

function firstError({ phone, password }: LoginValues): FormErrors<LoginValues> {
  if (phoneError(phone)) return { phone: phoneError(phone) };
  return { password: password ? '' : t('OnboardingWizard:required') };
}

export function LoginScreen({ navigation }: ScreenProps<'Login'>) {
  const dispatch = useDispatch();
  const form = useForm({ phone: emptyPhone('LY'), password: '' }, firstError);
  const [rememberMe, setRememberMe] = useState(false);
  const [{ by, failure }, setAttempt] = useState<Attempt>({ by: 'phone' });
  const social = useSocialLogin(() => navigation.navigate('Register'));
  const loading = useAppSelector((state) => state.LoginReducer.loading) || social.isBusy;

  useSignInFailure((thrown) => {
    const message =
      by === 'phone' && isRefusal(thrown) ? t('loginScreen:loginErrorPhone') : failureText(thrown);
    setAttempt({ by, failure: { message, values: form.values } });
  });

  function signInByPhone() {
    if (loading) return;
    setAttempt({ by: 'phone' });
    form.submit(({ phone, password }) => {
      logEvent('login', { type: 'phone', status: 'login worked' });
      dispatch(loginUser({ phoneNumber: phone.international, password, rememberMe }));
    });
  }

  function signInWith(provider: SocialProvider) {
    setAttempt({ by: 'social' });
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
        loginError={failure?.values === form.values ? failure.message : ''}
        rememberMe={rememberMe}
        loading={loading}
        onRememberMe={setRememberMe}
        loginUser={signInByPhone}
        onSocial={signInWith}
        onRegister={register}
      />
    </AuthPage>
  );
}
