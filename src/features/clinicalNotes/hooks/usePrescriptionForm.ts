import { useState } from 'react';
import { ownFailureText } from '@/foundation/api';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { holdsAllOf, isConflict, isDeletedMeanwhile } from '@/foundation/request';
import { bothTexts } from '@/foundation/request/laidOver';
import { showToast } from '@/foundation/toast/toastState';
import type { AppointmentId, AppointmentPrescription, AppointmentPrescriptionRequest } from '@/records';
import { useWrite } from '@/store/useWrite';
import { prescriptionDraft } from '../rules/orderDrafts';
import { errorsOf } from '../rules/prescriptionForm';
import { requestOf, valuesOf, type PrescriptionValues } from '../state/prescriptionValues';
import { addPrescription, updatePrescription } from '../state/prescriptions';

/** Adds a prescription to this appointment, or changes `item`. */
export function usePrescriptionForm(
  appointmentId: AppointmentId,
  item: AppointmentPrescription | undefined,
  onSaved: () => void,
) {
  const draft = prescriptionDraft(appointmentId, item?.id);
  const [changedMeanwhile, setChangedMeanwhile] = useState<AppointmentPrescription>();
  /** The note was not typed here: it belongs to the order that was opened, and not to the one that stands there by now. */
  const [isNoteOld, setIsNoteOld] = useState(false);
  const initial = valuesOf(changedMeanwhile ?? item);
  const form = useForm(initial, errorsOf, {}, draft, item && (isNoteOld ? [] : ['description']));

  const [isGone, setIsGone] = useState(false);
  const [tried, setTried] = useState<AppointmentPrescriptionRequest[]>([]);
  const listeners = {
    draft,
    successText: t('Generic:success'),
    errorText: ownFailureText,
    onSuccess: onSaved,
  };
  const add = useWrite(addPrescription, listeners);
  const update = useWrite(updatePrescription, {
    ...listeners,
    onError(failure) {
      setIsGone(isDeletedMeanwhile(failure));
      showToast('error', ownFailureText(failure));
    },
    onChangedMeanwhile(stored: AppointmentPrescription) {
      setChangedMeanwhile(stored);
      const typed = form.values.description;
      const now = stored.note ?? '';
      const isUntouched = typed === form.opened.description;
      const both = isConflict(typed, form.opened.description, now) ? bothTexts(now, typed) : typed;
      const orderOf = (values: PrescriptionValues) => ({ ...requestOf(values, appointmentId), note: '' });
      const isOtherOrder = !holdsAllOf(orderOf(valuesOf(stored)), orderOf(form.opened));
      setIsNoteOld(isOtherOrder && isUntouched);
      // From here on the doctor changes the newer one, into all that the form shows. A note stays with its own order.
      form.reset({ ...form.values, description: isOtherOrder ? typed : isUntouched ? now : both });
    },
  });

  function save(values: PrescriptionValues, opened: PrescriptionValues) {
    const data = requestOf(values, appointmentId);
    if (!item || isGone) return add.send({ data, draft });
    setTried([...tried, data]);
    update.send({
      data: { ...data, prescriptionId: item.id },
      was: requestOf(opened, appointmentId),
      tried,
    });
  }

  return {
    form,
    /** The prescription as the server holds it by now, while the form shows another. */
    changedMeanwhile: form.edits && changedMeanwhile,
    busy: add.busy || update.busy,
    onSavePress: () => form.submit(save, () => showToast('error', t('settingsScreen:fixErrorFirst'))),
  };
}
