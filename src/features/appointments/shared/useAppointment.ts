import { useState } from 'react';
import type { AppointmentDTO, AppointmentId } from '@/records';
import { notYet, useRead, type Reading, type ReadOptions } from '@/store/useRead';
import { appointmentDetails } from '../state/appointmentDetails';

/** Reads this appointment, and never gives another. While it is `outdated`, offer nothing that depends on it. */
export function useAppointment(
  appointmentId: AppointmentId | undefined,
  options?: ReadOptions,
): Reading<AppointmentDTO> {
  const read = useRead(
    appointmentDetails,
    (state) => state.FetchAppointmentDetailsForPatientReducer,
    appointmentId === undefined ? notYet : { appointmentId },
    options,
  );

  // Another page may put its own appointment into the store. We keep showing ours, with all that was typed on it.
  const [last, setLast] = useState({ appointmentId, data: read.data });
  const data = read.data ?? (last.appointmentId === appointmentId ? last.data : null);
  if (data !== last.data) setLast({ appointmentId, data });
  return data === read.data ? read : { ...read, data, outdated: true };
}
