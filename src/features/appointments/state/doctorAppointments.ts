/*
 * Defines the reads of a doctor's four appointment lists and the one slice that keeps their
 * results. Three lists come in pages and have a second field for the pagination; the custom range
 * is read whole. Their common settings come from `sharedLists`.
 */
import { Endpoints } from '@/foundation/api';
import { pagedOperation, readOperation, requestSlice } from '@/foundation/request';
import { readRange, type TimeRange } from './appointmentRequests';
import { customRangeList, historyList, todaysList, upcomingList } from './sharedLists';

/**
 * The spread stands first, so the names below win over equal ones in `todaysList`. Fields must
 * differ between the lists, since they share a slice.
 */
export const doctorTodaysAppointments = pagedOperation({
  ...todaysList,
  type: 'FETCH_DOCTOR_TODAYS_APPOINTMENTS',
  field: 'doctorTodaysAppointments',
  pagination: 'doctorTodaysAppointmentsPagination',
});

export const doctorUpcomingAppointments = pagedOperation({
  ...upcomingList,
  type: 'FETCH_DOCTOR_UPCOMING_APPOINTMENTS',
  field: 'doctorUpcomingAppointments',
  pagination: 'doctorUpcomingAppointmentsPagination',
});

export const doctorHistoryAppointments = pagedOperation({
  ...historyList,
  type: 'FETCH_DOCTOR_HISTORY_APPOINTMENTS',
  field: 'doctorHistoryAppointments',
  pagination: 'doctorHistoryAppointmentsPagination',
});

export const doctorCustomRangeAppointments = readOperation({
  ...customRangeList,
  type: 'FETCH_DOCTOR_CUSTOM_RANGE_APPOINTMENTS',
  field: 'doctorCustomRangeAppointments',
  // `readRange` appends the start and then the end to the address.
  run: (range: TimeRange) => readRange(Endpoints.FETCH_DOCTOR_CUSTOM_RANGE_APPOINTMENTS_URL, range),
});

/** Every list of the doctor's appointments. A write names them in `changes`, so that they are read again. */
export const doctorLists = [
  doctorTodaysAppointments,
  doctorUpcomingAppointments,
  doctorHistoryAppointments,
  doctorCustomRangeAppointments,
] as const;

/**
 * Built from the same tuple that writes name, so a list added there gets its state here.
 */
export const DoctorAppointmentsReducer = requestSlice(doctorLists);
