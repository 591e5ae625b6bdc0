import { useState } from 'react';
import { failureText } from '@/foundation/api';
import { useTextDraft } from '@/foundation/forms/useTextDraft';
import { t } from '@/foundation/i18n';
import type { AppointmentDTO } from '@/records';
import { editAppointment } from '../state/patientActions';
import { useAppointmentWrite } from './useAppointmentWrite';

/** The patient's correction of the problem description. What he types is kept until the server has saved it. */
export function useProblemEdit({ appointmentId, problemDetails }: AppointmentDTO) {
  const stored = problemDetails ?? '';
  const key = `problem of ${appointmentId}`;
  const draft = useTextDraft(key, stored);
  const { text } = draft;
  const [isOpen, setIsOpen] = useState(draft.isTyped);
  const [error, setError] = useState('');
  const { send, busy } = useAppointmentWrite(editAppointment, appointmentId, {
    done: 'AppointmentDetails:updateSuccess',
    failed: failureText,
    draftKey: key,
    onChangedMeanwhile: draft.showBoth,
    onSuccess: () => setIsOpen(false),
  });

  function setOpen(open: boolean) {
    setIsOpen(open);
    setError('');
  }

  function type(changed: string) {
    draft.type(changed);
    setError('');
  }

  function discard() {
    draft.discard();
    setOpen(false);
  }

  function submit() {
    // Without a stored description, a field that nobody has touched counts as unchanged, not as emptied.
    if ((draft.isHeld ? text : problemDetails) === '') setError(t('AppointmentDetails:required'));
    else if (text === stored) setError(t('AppointmentDetails:pleaseAddDiff'));
    else send({ appointmentId, data: { problemDetails: text }, over: draft.over });
  }

  return { isOpen, setOpen, text, type, isTyped: draft.isTyped, discard, error, submit, busy };
}

export type ProblemEdit = ReturnType<typeof useProblemEdit>;
