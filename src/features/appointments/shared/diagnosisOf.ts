import { parseJson } from '@/foundation/format/parseJson';
import type { AppointmentDTO } from '@/records';

/** Of a text that is sent as a JSON string: the server may keep it so, quotation marks and all. */
export function unwrapped(text?: string | null) {
  const parsed = parseJson(text);
  return typeof parsed === 'string' ? parsed : text;
}

export const diagnosisOf = ({ diagnosis }: AppointmentDTO) => unwrapped(diagnosis);
