/*
 * Gives the diagnosis of an appointment as readable text, by way of `unwrapped`.
 */
import { unwrapped } from '@/foundation/format/unwrapped';
import type { AppointmentDTO } from '@/records';

export const diagnosisOf = ({ diagnosis }: AppointmentDTO) => unwrapped(diagnosis);
