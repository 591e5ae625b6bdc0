import { useState } from 'react';
import { failureText, isInDoubt } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import { logEvent } from '@/platform/analytics';
import type { AppointmentId, AppointmentPayingMethod } from '@/records';
import { useDoubt } from '@/store/useDoubt';
import { useWrite } from '@/store/useWrite';
import {
  cancelAppointmentByPatient,
  payAppointmentFee,
  payOnce,
  type CancellationReason,
} from '../state/patientActions';
import { useOutcomeText } from './useOutcomeText';

const logAction = (type: 'Cancel' | 'PayFee') => logEvent('appointment_action', { type, role: 'Patient' });

/** Paying and cancelling, each with its dialog. */
export function usePatientActions(appointmentId: AppointmentId) {
  const [dialog, setDialog] = useState<'pay' | 'cancel'>();
  const closeDialog = () => setDialog(undefined);
  const told = useOutcomeText(appointmentId);

  const cancellation = useWrite(cancelAppointmentByPatient, {
    successText: () => told(t('AppointmentDetails:cancelSuccess')),
    errorText: () => told(t('AppointmentDetails:cancelFailed')),
    onSuccess() {
      logAction('Cancel');
      closeDialog();
    },
  });

  const payment = useWrite(payAppointmentFee, {
    successText: ({ byEarlierTry }) =>
      told(t(byEarlierTry ? 'AppointmentDetails:alreadyPaid' : 'Generic:success')),
    errorText: (failure) => told(isInDoubt(failure) ? failureText(failure) : t('Generic:error')),
    onSuccess: () => logAction('PayFee'),
  });
  // A payment that was sent before the page was last left may still be on its way.
  const { status } = useDoubt(payOnce, appointmentId);

  return {
    dialog,
    setDialog,
    closeDialog,
    cancel: (reason: CancellationReason) => cancellation.send({ appointmentId, reason }),
    isCancelling: cancellation.busy,
    pay: (appointmentPayingMethod: AppointmentPayingMethod) =>
      payment.send({ appointmentId, appointmentPayingMethod }),
    isPaying: payment.busy || status === 'sending',
  };
}
