import type { Drafts } from '@/foundation/forms/DraftsReducer';
import type { Edited } from '@/foundation/forms/useDraft';
import type { AppointmentDTO } from '@/records';
import { textUpdates, type RecordEditorType } from '../state/textRecords';
import { noteDraftKey, takesBackLabs, untakenOrders } from './orderDrafts';

/** Whether the doctor has written, prescribed or ordered something for this visit that is not saved yet. */
export function hasUnsavedWords(drafts: Drafts, appointment: Pick<AppointmentDTO, 'appointmentId'>) {
  const isUnsaved = (type: RecordEditorType) => {
    const note = drafts[noteDraftKey(appointment.appointmentId, type)] as Edited<string> | undefined;
    return !!note && note.value !== note.over;
  };
  return (
    (Object.keys(textUpdates) as RecordEditorType[]).some(isUnsaved) ||
    untakenOrders(drafts, appointment, false).some(({ words }) => words) ||
    takesBackLabs(drafts, appointment.appointmentId)
  );
}
