import { useState } from 'react';
import { plainTextOf, storedHtml, storedHtmlOfChange } from '@/features/clinicalNotes/shared/recordHtml';
import { recordTextOf } from '@/features/clinicalNotes/shared/recordTextOf';
import { textUpdates } from '@/features/clinicalNotes/state/textRecords';
import { t } from '@/foundation/i18n';
import { alert } from '@/platform/alert';
import type { AppointmentDTO } from '@/records';
import { useWrite } from '@/store/useWrite';

const tellFailure = () =>
  alert(t('appointmentCard:incon'), t('Generic:error'), [{ text: t('changePhone:ok') }], {
    cancelable: false,
  });

/** One of the two texts that a doctor writes during the call. It outlives the card in which it is typed. */
export function useCardText(type: 'diagnosis' | 'prescription', appointment?: AppointmentDTO) {
  const [saved, setSaved] = useState<string>();
  const [typed, setTyped] = useState<string>();
  const stored = saved ?? (appointment ? recordTextOf(appointment, type) : '');
  const text = typed ?? plainTextOf(stored);
  const html = storedHtmlOfChange(stored, text);
  const isChanged = html !== '' && html !== storedHtml(stored);

  const { send, busy } = useWrite(textUpdates[type], {
    successText: t('AppointmentDetails:dataUpdateSuccess'),
    // What was typed in the meantime is not saved yet, and still differs.
    onSuccess: (_, [{ updatedData }]) => setSaved(updatedData),
    onError: tellFailure,
  });

  return {
    text,
    setText: setTyped,
    isChanged,
    busy,
    save() {
      if (isChanged && appointment) send({ appointmentId: appointment.appointmentId, updatedData: html });
    },
  };
}

export type CardText = ReturnType<typeof useCardText>;
