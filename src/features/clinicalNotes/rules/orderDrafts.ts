import type { Drafts } from '@/foundation/forms/DraftsReducer';
import type { Edited } from '@/foundation/forms/useDraft';
import type { AppointmentDTO, AppointmentId, AppointmentLabMeta } from '@/records';
import type { RecordEditorType } from '../state/recordTextOf';
import type { PrescriptionValues } from '../state/prescriptionValues';
import type { GroupEdits } from './selection';

/** The draft keys of what a doctor has begun to write, to prescribe and to order. */
export const noteDraftKey = (appointmentId: AppointmentId, type: RecordEditorType) =>
  `${type} ${appointmentId}`;
export const prescriptionDraftKey = (appointmentId: AppointmentId, id?: number) =>
  `medicine ${appointmentId} ${id ?? 'new'}`;
export const requisitionDraftKey = (appointmentId: AppointmentId) => `requisition ${appointmentId}`;
export const diagnosticDraftKey = (appointmentId: AppointmentId) => `other diagnostic ${appointmentId}`;

type Form = Edited<Partial<PrescriptionValues> | Partial<AppointmentLabMeta>>;

const wordsOfForm = ({ value }: Form) =>
  Object.values(value)
    .flatMap((entered: string | { name: string } | null) =>
      typeof entered === 'string' ? entered : (entered?.name ?? []),
    )
    .join(', ');

const wordsOfRequisition = (edits: GroupEdits) =>
  Object.values(edits)
    .flatMap(({ added }) => added.map(({ name }) => name))
    .join(', ');

/** Whether the doctor has removed ordered labs from the selection, and has not sent it since. */
export const takesBackLabs = (drafts: Drafts, appointmentId: AppointmentId) =>
  Object.values((drafts[requisitionDraftKey(appointmentId)] as GroupEdits | undefined) ?? {}).some(
    ({ removed }) => removed.length > 0,
  );

/**
 * Unsaved prescriptions and lab orders that no form shows any more: the doctor may no longer prescribe for this
 * visit, or the edited prescription has been deleted elsewhere.
 */
export function untakenOrders(drafts: Drafts, appointment: AppointmentDTO, canPrescribe: boolean) {
  const { appointmentId, appointmentPrescriptionDTO } = appointment;
  const forms = [undefined, ...(appointmentPrescriptionDTO ?? []).map(({ id }) => id)];
  const reachable = canPrescribe
    ? [
        ...forms.map((id) => prescriptionDraftKey(appointmentId, id)),
        requisitionDraftKey(appointmentId),
        diagnosticDraftKey(appointmentId),
      ]
    : [];
  return Object.entries(drafts).flatMap(([key, draft]) => {
    if (!draft || reachable.includes(key)) return [];
    if (key === requisitionDraftKey(appointmentId))
      return { key, words: wordsOfRequisition(draft as GroupEdits) };
    const isForm = key === diagnosticDraftKey(appointmentId) || key.startsWith(`medicine ${appointmentId} `);
    return isForm ? { key, words: wordsOfForm(draft as Form) } : [];
  });
}
