import { unwrapped } from '@/foundation/format/unwrapped';
import type { AppointmentDTO } from '@/records';

/** The texts that a doctor writes about a visit, under the names that they have in an appointment. */
export type RecordEditorType = 'diagnosis' | 'doctorNotes' | 'prescription' | 'followUpInstructions';

/** The HTML of one of these texts, or "" while nothing is written. */
export function recordTextOf(appointment: AppointmentDTO, type: RecordEditorType) {
  const wasSentAsJson = type === 'diagnosis' || type === 'prescription';
  return (wasSentAsJson ? unwrapped(appointment[type]) : appointment[type]) ?? '';
}
