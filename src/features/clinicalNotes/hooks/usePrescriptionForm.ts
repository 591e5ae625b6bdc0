import { useState } from 'react';
import { ownFailureText } from '@/foundation/api';
import { useForm } from '@/foundation/forms/useForm';
import { t } from '@/foundation/i18n';
import { isDeletedMeanwhile } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { AppointmentId, AppointmentPrescription, AppointmentPrescriptionRequest } from '@/records';
import { useWrite } from '@/store/useWrite';
import { prescriptionDraftKey } from '../rules/orderDrafts';
import { errorsOf } from '../rules/prescriptionForm';
import { requestOf, valuesOf, type PrescriptionValues } from '../state/prescriptionValues';
import { addPrescription, updatePrescription } from '../state/prescriptions';

/** The form that adds a prescription to this appointment, or changes the prescription `item`. */
export function usePrescriptionForm(
  appointmentId: AppointmentId,
  item: AppointmentPrescription | undefined,
  onSaved: () => void,
) {
  const draftKey = prescriptionDraftKey(appointmentId, item?.id);
  const [opened, setOpened] = useState(item);
  /** The newer version, if somebody has changed the prescription since it was opened here. */
  const [changedMeanwhile, setChangedMeanwhile] = useState<AppointmentPrescription>();
  const form = useForm(valuesOf(opened), errorsOf, {}, draftKey, item && ['description']);

  const [isGone, setIsGone] = useState(false);
  const [tried, setTried] = useState<AppointmentPrescriptionRequest[]>([]);
  const listeners = {
    draftKey,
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
    // The page shows the newer version above the form, whose fields stay. Saving again replaces that version.
    onChangedMeanwhile: setChangedMeanwhile,
  });

  function save(values: PrescriptionValues, begunWith: PrescriptionValues) {
    const data = requestOf(values, appointmentId);
    if (!item || isGone) return add.send({ data, draftKey });
    setTried([...tried, data]);
    update.send({
      data: { ...data, prescriptionId: item.id },
      was: requestOf(changedMeanwhile ? valuesOf(changedMeanwhile) : begunWith, appointmentId),
      tried,
    });
  }

  function discard() {
    form.discard();
    setOpened(changedMeanwhile ?? opened);
    setChangedMeanwhile(undefined);
  }

  return {
    form,
    changedMeanwhile,
    /** Undefined while there is nothing to discard. */
    discard: form.edits || changedMeanwhile ? discard : undefined,
    busy: add.busy || update.busy,
    onSavePress: () => form.submit(save, () => showToast('error', t('settingsScreen:fixErrorFirst'))),
  };
}
