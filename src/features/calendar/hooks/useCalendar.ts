/*
 * Reads the doctor's calendar out of `DoctorCalendarReducer`, with `when: 'missing'` unless told
 * otherwise.
 */
import { useRead, type ReadOptions } from '@/store/useRead';
import { doctorCalendar } from '../state/doctorCalendar';

export const useCalendar = (options: ReadOptions = { when: 'missing' }) =>
  useRead(doctorCalendar, (state) => state.DoctorCalendarReducer, undefined, options);
