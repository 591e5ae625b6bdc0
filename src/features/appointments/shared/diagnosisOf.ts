import { parseJson } from '@/foundation/format/parseJson';
import type { AppointmentDTO } from '@/records';

/** A diagnosis is sent as a JSON string, and the server may keep it so, quotation marks and all. */
export function diagnosisOf({ diagnosis }: AppointmentDTO) {
  const unwrapped = parseJson(diagnosis);
  return typeof unwrapped === 'string' ? unwrapped : diagnosis;
}
