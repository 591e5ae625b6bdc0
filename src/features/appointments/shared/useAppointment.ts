import { useState } from 'react';
import type { AppointmentDTO, AppointmentId } from '@/records';
import { notYet, useRead, type Reading, type ReadOptions } from '@/store/useRead';
import { appointmentDetails } from '../state/appointmentDetails';

/** This appointment and never another. While it is `outdated`, nothing should be offered on its strength. */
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

  // Another page may take the slice for its own appointment. This one stays, and with it what was typed on it.
  const [last, setLast] = useState({ appointmentId, data: read.data });
  const data = read.data ?? (last.appointmentId === appointmentId ? last.data : null);
  if (data !== last.data) setLast({ appointmentId, data });
  return data === read.data ? read : { ...read, data, outdated: true };
}
