import { GlobalWrapper } from '@/components/GlobalWrapper';
import { emptyPhone } from '@/components/PhoneInput';
import { useLeavePage } from '@/components/useLeavePage';
import { useOwnProfile } from '@/features/profiles/shared/useOwnProfile';
import { ownFailureText } from '@/foundation/api';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { useAppSelector } from '@/store/useAppSelector';
import { useWrite } from '@/store/useWrite';
import { ConfirmCode } from '../components/ConfirmCode';
import { usePhoneProof } from '../hooks/usePhoneProof';
import { newPhoneError } from '../rules/newPhoneError';
import { changePhoneNumber, changePhoneNumberAction } from '../state/changePhoneNumber';
import { ChangePhoneNumber } from './ChangePhoneNumber';

export function ChangePhoneNumberScreen() {
  const leave = useLeavePage('Settings');
  const role = useAppSelector((state) => state.LoginReducer.userRole);
  const change = useWrite(
    { ...changePhoneNumber, request: changePhoneNumberAction },
    {
      successText: t('changePhone:phoneUpdated'),
      errorText: (failure) => ownFailureText(failure, 'changePhone:phoneError'),
      onSuccess: leave,
    },
  );
  const { data: profile } = useOwnProfile();
  const isFirst = !!profile && !profile.user.phoneNumber;
  const form = useForm({ phone: emptyPhone('LY') }, ({ phone }) => ({
    phone: newPhoneError(phone, isFirst),
  }));
  const proof = usePhoneProof({
    purpose: 'changeOfNumber',
    onRefused: (message) => form.refuse('phone', message),
    onProved({ phoneNumber, token }) {
      change.send(token, role, phoneNumber);
      proof.setIsOnCodeStep(false);
    },
  });

  function verify() {
    if (!change.busy) form.submit(({ phone }) => proof.start(phone.international));
  }

  return (
    <GlobalWrapper scroll>
      {proof.isOnCodeStep ? (
        <ConfirmCode confrimCodeProps={proof} setShowConfirmCodeModal={proof.setIsOnCodeStep} />
      ) : (
        <ChangePhoneNumber form={form} busy={proof.isBusy || change.busy} onVerify={verify} />
      )}
    </GlobalWrapper>
  );
}
