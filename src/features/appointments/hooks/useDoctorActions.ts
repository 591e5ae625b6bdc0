import { useState } from 'react';
import type { AppointmentDTO } from '@/records';
import type { ReasonAnswer, ReasonType } from '../components/ReasonInputModal';
import { canDoctorAnswer, canDoctorCancel, canJudge, canRecordCall } from '../shared/appointmentRules';
import {
  approveAppointment,
  cancelAppointment,
  conductedAppointment,
  declineAppointment,
  notConductedAppointment,
  updateDoctorCallPatientStatus,
} from '../state/doctorActions';
import { useDoctorWrite } from './useDoctorWrite';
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
  const approve = useDoctorWrite(approveAppointment, appointmentId, {
    done: 'AppointmentDetails:approveSuccess',
    failed: 'AppointmentDetails:approveFailed',
    event: 'Approve',
  });
  const decline = useDoctorWrite(declineAppointment, appointmentId, {
    done: 'AppointmentDetails:declineSuccess',
    failed: 'AppointmentDetails:approveDecline',
    event: 'Decline',
    onSuccess: closeDialog,
  });
  const cancel = useDoctorWrite(cancelAppointment, appointmentId, {
    done: 'AppointmentDetails:cancelSuccess',
    failed: 'AppointmentDetails:cancelFailed',
    event: 'Cancel',
    onSuccess: closeDialog,
  });
  const conducted = useDoctorWrite(conductedAppointment, appointmentId, { event: 'Conducted' });
  const notConducted = useDoctorWrite(notConductedAppointment, appointmentId, {
    event: 'Not Conducted',
    onSuccess: closeDialog,
  });
  const callStatus = useDoctorWrite(updateDoctorCallPatientStatus, appointmentId, { onSuccess: closeDialog });
  const move = useMoveUnderWay(appointmentId);

  function handleReason({ text, choice }: ReasonAnswer) {
    if (dialog === 'decline') decline.send({ appointmentId, reason: text });
    else if (dialog === 'not_conducted')
      notConducted.send({ appointmentId, type: choice, otherNotConductedReason: text });
    else if (choice !== '') callStatus.send({ appointmentId, type: choice });
  }

  return {
    dialog: dialog && DIALOG_RULES[dialog](appointment) ? dialog : undefined,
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
