import { ownFailureText } from '@/foundation/api';
import { useDraft } from '@/foundation/forms/useDraft';
import { t } from '@/foundation/i18n';
import type { AppointmentDTO, AppointmentId, AppointmentLabMeta } from '@/records';
import { useWrite } from '@/store/useWrite';
import { requisitionDraftKey } from '../rules/orderDrafts';
import {
  additionsIn,
  requisitionOf,
  selectionOf,
  typedDiagnostic,
  withGroup,
  type GroupEdits,
  type SelectedLab,
} from '../rules/selection';
import { OTHER_DIAGNOSTICS } from '../state/labsOf';
import { addLabRequisition } from '../state/labs';

const NO_EDITS: GroupEdits = {};

/** The doctor's selection of labs for this appointment, and its sending. It starts with the labs ordered already. */
export function useRequisition(
  appointmentId: AppointmentId,
  appointmentLabDTOs: AppointmentDTO['appointmentLabDTOs'],
  onSent: () => void,
) {
  const draftKey = requisitionDraftKey(appointmentId);
  const [edits = NO_EDITS, setEdits] = useDraft<GroupEdits>(draftKey, additionsIn);
  const ordered = appointmentLabDTOs ?? [];
  const selected = selectionOf(ordered, edits);
  const { send, busy } = useWrite(addLabRequisition, {
    draftKey,
    successText: t('Generic:success'),
    errorText: ownFailureText,
    onSuccess: onSent,
  });

  const labsIn = (group: string) => selected.find(({ name }) => name === group)?.labs ?? [];
  const setGroup = (group: string, labs: SelectedLab[]) =>
    setEdits((held) => withGroup(held, ordered, group, labs));

  return {
    selected,
    labsIn,
    setGroup,
    addDiagnostic: (meta: AppointmentLabMeta) =>
      setGroup(OTHER_DIAGNOSTICS, [...labsIn(OTHER_DIAGNOSTICS), typedDiagnostic(meta)]),
    /** An empty selection can be sent only where it takes back an order. */
    canSend: selected.length > 0 || selectionOf(ordered, NO_EDITS).length > 0,
    busy,
    addLabs() {
      const changed = Object.values(edits);
      send({
        ...requisitionOf(selected, appointmentId),
        addedLabIds: changed.flatMap(({ added }) => added.flatMap(({ id }) => id ?? [])),
        removedLabIds: changed.flatMap(({ removed }) => removed),
      });
    },
  };
}

export type RequisitionState = ReturnType<typeof useRequisition>;
