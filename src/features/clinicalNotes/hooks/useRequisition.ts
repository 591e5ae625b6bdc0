import { useDraft, type Edited } from '@/foundation/forms/useDraft';
import { t } from '@/foundation/i18n';
import type { AppointmentDTO, AppointmentLabMeta } from '@/records';
import { useWrite } from '@/store/useWrite';
import {
  requisitionOf,
  selectionOf,
  typedDiagnostic,
  type GroupEdits,
  type SelectedLab,
} from '../rules/selection';
import { labsOf, OTHER_DIAGNOSTICS } from '../state/labsOf';
import { addLabRequisition } from '../state/labs';

const NO_EDITS: GroupEdits = new Map();

/** The doctor's selection for this appointment, which starts as what is ordered already, and its sending. */
export function useRequisition({ appointmentId, appointmentLabDTOs }: AppointmentDTO, onSent: () => void) {
  const draft = `requisition ${appointmentId}`;
  const [edited, setEdited] = useDraft<Edited<GroupEdits, number[]>>(draft);
  const ordered = appointmentLabDTOs ?? [];
  const orderedIds = ordered.flatMap(labsOf).flatMap(({ id }) => id ?? []);
  const selected = selectionOf(ordered, edited?.value ?? NO_EDITS);
  const { send, busy } = useWrite(addLabRequisition, {
    draft,
    successText: t('Generic:success'),
    onSuccess: onSent,
  });

  const labsIn = (group: string) => selected.find(({ name }) => name === group)?.labs ?? [];
  const setGroup = (group: string, labs: SelectedLab[]) =>
    setEdited((held) => ({
      value: new Map(held?.value).set(group, labs),
      over: held?.over ?? orderedIds,
    }));

  return {
    selected,
    labsIn,
    setGroup,
    addDiagnostic: (meta: AppointmentLabMeta) =>
      setGroup(OTHER_DIAGNOSTICS, [...labsIn(OTHER_DIAGNOSTICS), typedDiagnostic(meta)]),
    /** An empty selection is sent only to take an order back. */
    canSend: selected.length > 0 || selectionOf(ordered, new Map()).length > 0,
    busy,
    addLabs: () =>
      send({ ...requisitionOf(selected, appointmentId), openedLabIds: edited?.over ?? orderedIds }),
  };
}

export type RequisitionState = ReturnType<typeof useRequisition>;
