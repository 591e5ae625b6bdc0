import { Endpoints, pathOf } from '@/foundation/api';
import type { DoctorId, ServerDateTime } from '@/records';

export interface SlotWindow {
  doctorId: DoctorId;
  start: ServerDateTime;
  end: ServerDateTime;
}

/** The address that gives a doctor's slots between two moments. */
export const slotsUrl = ({ doctorId, start, end }: SlotWindow) =>
  Endpoints.FETCH_DOCTOR_AVAILABILITIES_FOR_PATIENT_URL + pathOf(doctorId, start, end);
