import { Block } from '@/components/Block';
import { Error } from '@/components/Error';
import { Loading } from '@/components/Loading';
import { useLeavePage } from '@/components/useLeavePage';
import { canKeepChatting } from '@/features/appointments/shared/appointmentRules';
import { useAppointment } from '@/features/appointments/shared/useAppointment';
import { useFullScreen } from '@/features/shell/shared/useFullScreen';
import { useBalances } from '@/features/wallet/shared/useBalances';
import { useTodaysRate } from '@/features/wallet/shared/useTodaysRate';
import { PAY_WITH_REAL_CREDIT } from '@/features/wallet/state/paymentCodes';
import { ownFailureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import { useDoubt } from '@/store/useDoubt';
import { useWrite } from '@/store/useWrite';
import { chatExtension, extendOnce, isExtensionPending } from '../state/chatTime';
import { ExtendChatPaymentSummary } from './ExtendChatPaymentSummary';

export function ExtendChatPaymentScreen({ route }: ScreenProps<'ExtendChatPayment'>) {
  const leave = useLeavePage();
  useFullScreen();
  const { appointmentId } = route.params;
  const appointment = useAppointment(appointmentId, { when: 'focused' });
  const wallet = useBalances();
  const rate = useTodaysRate();
  const payment = useWrite(chatExtension, {
    successText({ byEarlierTry, isOpenAlready }) {
      if (isOpenAlready) return t('chat:openAlready');
      return t(byEarlierTry ? 'AppointmentDetails:alreadyPaid' : 'Generic:success');
    },
    errorText: ownFailureText,
    onSuccess: leave,
  });
  // A payment that was sent before the page was last left may still be on its way.
  const { status } = useDoubt(extendOnce, appointmentId);

  const fee = appointment.data?.fee;
  // Without a fee, or at an old rate, nobody could know what they agree to.
  if (!appointment.data || fee == null || rate.loading || rate.failed) {
    const hasFailed = rate.failed || (appointment.data ? fee == null : appointment.failed);
    function reload() {
      appointment.reload();
      rate.reload();
    }
    return (
      <Block flex style={{ padding: SIZES.BASE }}>
        {hasFailed ? <Error onRefresh={reload} /> : <Loading />}
      </Block>
    );
  }
  return (
    <ExtendChatPaymentSummary
      fee={fee}
      wallet={wallet}
      isOver={!canKeepChatting(appointment.data)}
      isPending={isExtensionPending(appointment.data)}
      isLoadingExtendChat={payment.busy || status === 'sending'}
      payAmount={() => payment.send({ appointmentId, appointmentPayingMethod: PAY_WITH_REAL_CREDIT })}
    />
  );
}
