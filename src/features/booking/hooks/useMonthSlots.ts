import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { DoctorId } from '@/records';
import { fetchDoctorAvailabilitiesAction, resetDoctorAvailabilitiesAction } from '@/store/actions';
import { useAppSelector } from '@/store/useAppSelector';
import { bookableSlots, monthWindow } from '../rules/slots';
import type { Day } from '../types';

/** The doctor's free slots in the month of `day`, or in this month. Each new day reads them again. */
export function useMonthSlots(doctorId: DoctorId, day: Day | null) {
  const dispatch = useDispatch();
  const answer = useAppSelector((state) => state.AppointmentBookingReducer.doctorAvailabilities);
  const held = useAppSelector((state) => state.AppointmentBookingReducer.availabilitiesWindow);
  const failed = useAppSelector((state) => state.AppointmentBookingReducer.errorAvaibalities);

  const reload = useCallback(() => {
    dispatch(fetchDoctorAvailabilitiesAction(monthWindow(doctorId, day)));
  }, [dispatch, doctorId, day]);
  // Without a day the month is the clock's, which may turn while the wizard is open.
  const { end } = monthWindow(doctorId, day);
  useEffect(reload, [reload, end]);
  // The next visit must not start with slots that may have been taken since.
  useEffect(() => () => void dispatch(resetDoctorAvailabilitiesAction()), [dispatch]);

  const isOurs = held?.doctorId === doctorId && held.end === end;
  return {
    /** Null until the month's first answer. */
    slots: isOurs && answer ? bookableSlots(answer) : null,
    failed: isOurs && failed,
    reload,
  };
}

export type MonthSlots = ReturnType<typeof useMonthSlots>;
