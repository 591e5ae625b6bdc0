import { useState } from 'react';
import { now } from '@/foundation/clock';
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { storedPromoCode } from '@/foundation/storage/storedPromoCode';
import { logEvent } from '@/platform/analytics';
import { openLink } from '@/platform/links';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite } from '@/store/useWrite';
import { AuthPage } from '../components/AuthPage';
import { ConfirmCode } from '../components/ConfirmCode';
import { usePhoneProof, type ProvedNumber } from '../hooks/usePhoneProof';
import { useSocialSignUp } from '../hooks/useSocialSignUp';
import { emptyRegistration, registerRequest, registrationErrors } from '../rules/registration';
import { register } from '../state/signIn';
import { Register } from './Register';

async function openDoctorSignUp() {
  if (!(await openLink(`${ServiceConfig.WEBSITE_URL}/register?role=doctor`)))
    console.warn("Couldn't load page");
}

export function RegisterScreen({ navigation }: ScreenProps<'Register'>) {
  const loading = useAppSelector((state) => state.LoginReducer.loading);
  const [takenNumber, setTakenNumber] = useState<string>();
  const form = useForm(emptyRegistration, (values) => registrationErrors(values, now(), takenNumber));
  const social = useSocialSignUp();
  const registration = useWrite(register, {
    successText: ({ byEarlierTry }) => byEarlierTry && t('registerScreen:openedByEarlierTry'),
  });
  const proof = usePhoneProof({
    purpose: 'registration',
    onRefused(message) {
      setTakenNumber(form.values.phone.international);
      form.refuse('phone', message);
    },
    onProved: submitRegistration,
  });
  const busy = loading || proof.isBusy || social.isBusy;

  async function submitRegistration(proved: ProvedNumber) {
    const { gender, ...values } = form.values;
    if (!gender) return;
    logEvent('sign_up', { type: 'vireta' });
    registration.send({ user: registerRequest({ ...values, gender }, proved, await storedPromoCode()) });
  }

  return (
    <AuthPage title={t('registerScreen:welcome')} loading={busy} isFilled={!!form.edits}>
      {proof.isOnCodeStep ? (
        <ConfirmCode
          confrimCodeProps={proof}
          setShowConfirmCodeModal={proof.setIsOnCodeStep}
          loading={loading}
        />
      ) : (
        <Register
          form={form}
          busy={busy}
          validateData={() => form.submit(({ phone }) => proof.start(phone.international))}
          onRegisterDoctor={openDoctorSignUp}
          onSocial={social.start}
          onLogin={() => navigation.navigate('Login')}
        />
      )}
    </AuthPage>
  );
}
