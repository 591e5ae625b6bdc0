import type { AppointmentId } from '@/records';
import { notYet, useRead, type ReadOptions } from '@/store/useRead';
import { appointmentDetails } from '../state/appointmentDetails';

/** This appointment and never another. While it is `outdated`, nothing should be offered on its strength. */
export const useAppointment = (appointmentId: AppointmentId | undefined, options?: ReadOptions) =>
  useRead(
    appointmentDetails,
    (state) => state.FetchAppointmentDetailsForPatientReducer,
    appointmentId === undefined ? notYet : { appointmentId },
    options,
  );
