import { unwrapped } from '@/features/appointments/shared/diagnosisOf';
import type { AppointmentDTO } from '@/records';
import type { RecordEditorType } from '../state/textRecords';

/** The HTML of one of an appointment's texts; "" while there is none. */
export function recordTextOf(appointment: AppointmentDTO, type: RecordEditorType) {
  const wasSentAsJson = type === 'diagnosis' || type === 'prescription';
  return (wasSentAsJson ? unwrapped(appointment[type]) : appointment[type]) ?? '';
}
