import { Endpoints, pathOf } from '@/foundation/api';
import type { DoctorId, ServerDateTime } from '@/records';

export interface SlotWindow {
  doctorId: DoctorId;
  start: ServerDateTime;
  end: ServerDateTime;
}

/** Where the doctor's slots in that time are read. */
export const slotsUrl = ({ doctorId, start, end }: SlotWindow) =>
  Endpoints.FETCH_DOCTOR_AVAILABILITIES_FOR_PATIENT_URL + pathOf(doctorId, start, end);
