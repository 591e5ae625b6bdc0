import { Endpoints } from '@/foundation/api';
import { pagedOperation, readOperation, requestSlice } from '@/foundation/request';
import { readRange, type TimeRange } from './appointmentRequests';
import { customRangeList, historyList, todaysList, upcomingList } from './sharedLists';

export const patientTodaysAppointments = pagedOperation({
  ...todaysList,
  type: 'FETCH_PATIENT_TODAYS_APPOINTMENTS',
  field: 'patientTodaysAppointments',
  pagination: 'patientTodaysAppointmentsPagination',
});

export const patientUpcomingAppointments = pagedOperation({
  ...upcomingList,
  type: 'FETCH_PATIENT_UPCOMING_APPOINTMENTS',
  field: 'patientUpcomingAppointments',
  pagination: 'patientUpcomingAppointmentsPagination',
});

export const patientHistoryAppointments = pagedOperation({
  ...historyList,
  type: 'FETCH_PATIENT_HISTORY_APPOINTMENTS',
  field: 'patientHistoryAppointments',
  pagination: 'patientHistoryAppointmentsPagination',
});

export const patientCustomRangeAppointments = readOperation({
  ...customRangeList,
  type: 'FETCH_PATIENT_CUSTOM_RANGE_APPOINTMENTS',
  field: 'patientCustomRangeAppointments',
  run: (range: TimeRange) => readRange(Endpoints.FETCH_PATIENT_CUSTOM_RANGE_APPOINTMENTS_URL, range),
});

export const patientAppointments = [
  patientTodaysAppointments,
  patientUpcomingAppointments,
  patientHistoryAppointments,
  patientCustomRangeAppointments,
] as const;

export const PatientAppointmentsReducer = requestSlice(patientAppointments);
