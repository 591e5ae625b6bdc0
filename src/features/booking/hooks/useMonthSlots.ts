import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { clinicSlots } from '@/features/clinics/state/clinicSlots';
import { useNow } from '@/foundation/clock';
import type { Read } from '@/foundation/request';
import type { ClinicId, DoctorId, PatientAvailabilitySlot } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { useRead } from '@/store/useRead';
import { bookableSlots, monthWindow } from '../rules/slots';
import { doctorAvailabilities } from '../state/doctorAvailabilities';
import type { Day } from '../state/types';

function useSlots<Payload, Slice>(
  read: Read<Payload, PatientAvailabilitySlot[], Slice> & { reset(): { type: string } },
  slice: (state: RootState) => NoInfer<Slice>,
  payload: NoInfer<Payload>,
  day: Day | null,
) {
  const dispatch = useDispatch();
  const now = useNow();
  const { data, failed, reload } = useRead(read, slice, payload, { againAt: day });
  // The next wizard must not start with these slots, which may be taken by then.
  useEffect(() => () => void dispatch(read.reset()), [dispatch, read]);

  return { slots: data && bookableSlots(data, now), failed, reload, asked: payload };
}

export type MonthSlots = Omit<ReturnType<typeof useSlots>, 'asked'>;

/** The doctor's free online slots in the month of `day`, or in this month. Each new day reads them again. */
export const useMonthSlots = (doctorId: DoctorId, day: Day | null) =>
  useSlots(
    doctorAvailabilities,
    (state) => state.AppointmentBookingReducer,
    { data: monthWindow(doctorId, day, useNow()) },
    day,
  );

/** The doctor's free slots in the month of `day` at one clinic, or at all clinics without a `clinicId`. */
export const useClinicMonthSlots = (doctorId: DoctorId, clinicId: ClinicId | undefined, day: Day | null) =>
  useSlots(
    clinicSlots,
    (state) => state.FetchDoctorDataForPatientClinicReducer,
    { ...monthWindow(doctorId, day, useNow()), clinicId },
    day,
  );
