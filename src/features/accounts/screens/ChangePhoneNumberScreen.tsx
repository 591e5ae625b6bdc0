import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { emptyPhone } from '@/components/PhoneInput';
import { showToast } from '@/components/Toast';
import { failureText } from '@/foundation/api';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { changePhoneNumberAction, changePhoneNumberUpdateSuccessOrErrorToggleAction } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import { useOutcome } from '@/store/useOutcome';
import { ConfirmCode } from '../components/ConfirmCode';
import { useOwnProfile } from '../hooks/useOwnProfile';
import { usePhoneProof } from '../hooks/usePhoneProof';
import { newPhoneError } from '../rules/newPhoneError';
import { ChangePhoneNumber } from './ChangePhoneNumber';

export function ChangePhoneNumberScreen({ navigation }: ScreenProps<'ChangePhoneNumber'>) {
  const dispatch = useDispatch();
  const change = useAppSelector((state) => state.UserChangePhoneNumberReducer);
  const { role, profile, reloadProfile } = useOwnProfile();
  const [sentNumber, setSentNumber] = useState<string>();
  const form = useForm({ phone: emptyPhone('LY') }, ({ phone }) => ({ phone: newPhoneError(phone) }));
  const proof = usePhoneProof({
    purpose: 'changeOfNumber',
    onRefused: (message) => form.refuse('phone', message),
    onProved({ phoneNumber, token }) {
      dispatch(changePhoneNumberAction(token, role));
      setSentNumber(phoneNumber);
      proof.setIsOnCodeStep(false);
    },
  });

  function finish() {
    showToast('success', t('changePhone:phoneUpdated'));
    navigation.popTo('Settings');
  }

  useOutcome({
    ...change,
    mine: sentNumber !== undefined,
    toggle: changePhoneNumberUpdateSuccessOrErrorToggleAction,
    onSuccess: finish,
    onError() {
      showToast('error', failureText(change.changePhoneNumberError, 'changePhone:phoneError'));
      reloadProfile();
    },
  });

  // A change whose answer was lost has used the proof up; only the profile can tell that it was made.
  const isChanged = sentNumber !== undefined && profile?.user.phoneNumber === sentNumber;
  const onChanged = useEffectEvent(finish);
  useEffect(() => {
    if (isChanged) onChanged();
  }, [isChanged]);

  function verify() {
    if (!change.isLoading) form.submit(({ phone }) => proof.start(phone.international));
  }

  return (
    <GlobalWrapper scroll>
      {proof.isOnCodeStep ? (
        <ConfirmCode confrimCodeProps={proof} setShowConfirmCodeModal={proof.setIsOnCodeStep} />
      ) : (
        <ChangePhoneNumber form={form} busy={proof.isBusy || change.isLoading} onVerify={verify} />
      )}
    </GlobalWrapper>
  );
}
