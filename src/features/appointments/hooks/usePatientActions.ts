import { useState } from 'react';
import { failureText, isInDoubt, type ErrorRecord } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import { logEvent } from '@/platform/analytics';
import type { AppointmentId, AppointmentPayingMethod } from '@/records';
import { useDoubt } from '@/store/useDoubt';
import { useWrite } from '@/store/useWrite';
import {
  cancelAppointmentByPatient,
  cancelOnce,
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
    errorText: (failure) =>
      told((failure as ErrorRecord).unchecked ? failureText(failure) : t('AppointmentDetails:cancelFailed')),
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
  // What was sent before the page was last left may still be on its way.
  const isPaying = useDoubt(payOnce, appointmentId).status === 'sending';
  const isCancelling = useDoubt(cancelOnce, appointmentId).status === 'sending';

  return {
    dialog,
    setDialog,
    closeDialog,
    cancel: (reason: CancellationReason) => cancellation.send({ appointmentId, reason }),
    isCancelling,
    pay: (appointmentPayingMethod: AppointmentPayingMethod) =>
      payment.send({ appointmentId, appointmentPayingMethod }),
    isPaying,
  };
}
