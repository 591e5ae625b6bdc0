import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { DoctorId } from '@/records';
import { useRead } from '@/store/useRead';
import { bookableSlots, monthWindow } from '../rules/slots';
import { doctorAvailabilities } from '../state/doctorAvailabilities';
import type { Day } from '../types';

/** The doctor's free slots in the month of `day`, or in this month. Each new day reads them again. */
export function useMonthSlots(doctorId: DoctorId, day: Day | null) {
  const dispatch = useDispatch();
  const { data, failed, reload } = useRead(
    doctorAvailabilities,
    (state) => state.AppointmentBookingReducer,
    { data: monthWindow(doctorId, day) },
    { againAt: day },
  );
  // The next visit must not start with slots that may have been taken since.
  useEffect(() => () => void dispatch(doctorAvailabilities.reset()), [dispatch]);

  return { slots: data && bookableSlots(data), failed, reload };
}

export type MonthSlots = ReturnType<typeof useMonthSlots>;
