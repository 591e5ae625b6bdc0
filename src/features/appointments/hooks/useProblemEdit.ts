import { useState } from 'react';
import { failureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import type { AppointmentDTO } from '@/records';
import { editAppointment } from '../state/patientActions';
import { useAppointmentWrite } from './useAppointmentWrite';

/** The patient's correction of the problem description. What was typed stays until the server has taken it. */
export function useProblemEdit({ appointmentId, problemDetails }: AppointmentDTO) {
  const stored = problemDetails ?? '';
  const [isOpen, setIsOpen] = useState(false);
  const [typed, setTyped] = useState<string>();
  const [error, setError] = useState('');
  const text = typed ?? stored;
  const { send, busy } = useAppointmentWrite(editAppointment, appointmentId, {
    done: 'AppointmentDetails:updateSuccess',
    failed: failureText,
    onSuccess() {
      setIsOpen(false);
      setTyped(undefined);
    },
  });

  function setOpen(open: boolean) {
    setIsOpen(open);
    setError('');
  }

  function type(changed: string) {
    setTyped(changed);
    setError('');
  }

  function submit() {
    if (typed === '') setError(t('AppointmentDetails:required'));
    else if (text === stored) setError(t('AppointmentDetails:pleaseAddDiff'));
    else send({ appointmentId, data: { problemDetails: text } });
  }

  return { isOpen, setOpen, text, type, error, submit, busy };
}

export type ProblemEdit = ReturnType<typeof useProblemEdit>;
