import { useState } from 'react';
import type { AppointmentDTO } from '@/records';
import type { ReasonAnswer, ReasonType } from '../components/ReasonInputModal';
import { canDoctorAnswer, canDoctorCancel, canJudge, canRecordCall } from '../shared/appointmentRules';
import { useAllowed } from '../shared/useAllowed';
import {
  approveAppointment,
  cancelAppointment,
  conductedAppointment,
  declineAppointment,
  notConductedAppointment,
  updateDoctorCallPatientStatus,
} from '../state/doctorActions';
import { useAppointmentWrite } from './useAppointmentWrite';
import { useMoveUnderWay } from './useMoveUnderWay';

/** A dialog goes when the appointment no longer allows what it asks about. */
const DIALOG_RULES = {
  decline: canDoctorAnswer,
  cancel: canDoctorCancel,
  not_conducted: canJudge,
  call_status: canRecordCall,
};

/** What a doctor can do on an appointment's page, and the dialog that is open for it. */
export function useDoctorActions(appointment: AppointmentDTO) {
  const { appointmentId } = appointment;
  const [dialog, setDialog] = useState<ReasonType | 'cancel'>();
  const closeDialog = () => setDialog(undefined);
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

  const allowed = useAllowed(appointment, DIALOG_RULES);

  return {
    dialog: dialog && allowed[dialog] ? dialog : undefined,
    openDialog: setDialog,
    closeDialog,
    underWay: callStatus.busy ? ('callStatus' as const) : move,
    handleAppointmentApprove: () => approve.send({ appointmentId }),
    handleAppointmentCancel: (reason: string) => cancel.send({ appointmentId, reason }),
    handleConducted: () => conducted.send({ appointmentId }),
    handleReason,
  };
}

export type DoctorActions = ReturnType<typeof useDoctorActions>;
