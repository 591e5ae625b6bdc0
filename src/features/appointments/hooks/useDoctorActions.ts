import type { AppointmentDTO } from '@/records';
import type { ReasonAnswer } from '../components/ReasonInputModal';
import { canDoctorAnswer, canDoctorCancel, canJudge, canRecordCall } from '../shared/appointmentRules';
import {
  approveAppointment,
  cancelAppointment,
  conductedAppointment,
  declineAppointment,
  notConductedAppointment,
  updateDoctorCallPatientStatus,
} from '../state/doctorActions';
import { useActionDialog } from './useActionDialog';
import { useAppointmentWrite } from './useAppointmentWrite';
import { useMoveUnderWay } from './useMoveUnderWay';

const DIALOG_RULES = {
  decline: canDoctorAnswer,
  cancel: canDoctorCancel,
  not_conducted: canJudge,
  call_status: canRecordCall,
};

/** A doctor's actions on an appointment's page, and the dialog that is open for one of them. */
export function useDoctorActions(appointment: AppointmentDTO) {
  const { appointmentId } = appointment;
  const { dialog, openDialog, closeDialog } = useActionDialog(appointment, DIALOG_RULES);
  const approve = useAppointmentWrite(approveAppointment, appointmentId, {
    done: 'AppointmentDetails:approveSuccess',
    failed: 'AppointmentDetails:approveFailed',
    event: 'Approve',
  });
  const decline = useAppointmentWrite(declineAppointment, appointmentId, {
    done: 'AppointmentDetails:declineSuccess',
    failed: 'AppointmentDetails:approveDecline',
    event: 'Decline',
    onSuccess: closeDialog,
  });
  const cancel = useAppointmentWrite(cancelAppointment, appointmentId, {
    done: 'AppointmentDetails:cancelSuccess',
    failed: 'AppointmentDetails:cancelFailed',
    event: 'Cancel',
    onSuccess: closeDialog,
  });
  const conducted = useAppointmentWrite(conductedAppointment, appointmentId, { event: 'Conducted' });
  const notConducted = useAppointmentWrite(notConductedAppointment, appointmentId, {
    event: 'Not Conducted',
    onSuccess: closeDialog,
  });
  const callStatus = useAppointmentWrite(updateDoctorCallPatientStatus, appointmentId, {
    onSuccess: closeDialog,
  });
  const move = useMoveUnderWay(appointmentId);

  function handleReason({ text, choice }: ReasonAnswer) {
    if (dialog === 'decline') decline.send({ appointmentId, reason: text });
    else if (dialog === 'not_conducted')
      notConducted.send({ appointmentId, type: choice, otherNotConductedReason: text });
    else if (choice !== '') callStatus.send({ appointmentId, type: choice });
  }

  return {
    dialog,
    openDialog,
    closeDialog,
    underWay: callStatus.busy ? ('callStatus' as const) : move,
    handleAppointmentApprove: () => approve.send({ appointmentId }),
    handleAppointmentCancel: (reason: string) => cancel.send({ appointmentId, reason }),
    handleConducted: () => conducted.send({ appointmentId }),
    handleReason,
  };
}

export type DoctorActions = ReturnType<typeof useDoctorActions>;
