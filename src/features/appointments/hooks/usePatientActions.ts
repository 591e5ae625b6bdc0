import { ownFailureText } from '@/foundation/api';
import type { AppointmentDTO, AppointmentPayingMethod } from '@/records';
import { useDoubt } from '@/store/useDoubt';
import { canPatientCancel, canPay } from '../shared/appointmentRules';
import {
  cancelAppointmentByPatient,
  cancelOnce,
  payAppointmentFee,
  payOnce,
  type CancellationReason,
} from '../state/patientActions';
import { useActionDialog } from './useActionDialog';
import { useAppointmentWrite } from './useAppointmentWrite';

const DIALOG_RULES = { pay: canPay, cancel: canPatientCancel };

/** Paying and cancelling, each with its dialog. */
export function usePatientActions(appointment: AppointmentDTO) {
  const { appointmentId } = appointment;
  const { dialog, openDialog, closeDialog } = useActionDialog(appointment, DIALOG_RULES);
  const cancellation = useAppointmentWrite(cancelAppointmentByPatient, appointmentId, {
    done: 'AppointmentDetails:cancelSuccess',
    failed: 'AppointmentDetails:cancelFailed',
    event: 'Cancel',
    onSuccess: closeDialog,
  });
  const payment = useAppointmentWrite(payAppointmentFee, appointmentId, {
    doneBefore: 'AppointmentDetails:alreadyPaid',
    failed: ownFailureText,
    event: 'PayFee',
  });
  // The store knows of requests that were sent before the page was left, and `useWrite` does not.
  const isPaying = useDoubt(payOnce, appointmentId).status === 'sending';
  const isCancelling = useDoubt(cancelOnce, appointmentId).status === 'sending';

  return {
    dialog,
    openDialog,
    closeDialog,
    cancel: (reason: CancellationReason) => cancellation.send({ appointmentId, reason }),
    isCancelling,
    pay: (appointmentPayingMethod: AppointmentPayingMethod) =>
      payment.send({ appointmentId, appointmentPayingMethod }),
    isPaying,
  };
}
