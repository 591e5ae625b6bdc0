import { Endpoints, withQuery } from '@/foundation/api';
import { pagedOperation, readOperation, requestSlice } from '@/foundation/request';
import { readAppointments, readRange, type TimeRange } from './appointmentRequests';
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

const readAll = (filter?: 'clinic' | 'online') =>
  readAppointments(withQuery(Endpoints.FETCH_PATIENT_APPOINTMENTS_URL, { filter }));

export const patientAllAppointments = readOperation({
  type: 'FETCH_PATIENT_ALL_APPOINTMENTS',
  names: { reset: 'RESET_PATIENT_ALL_APPOINTMENTS' },
  field: 'patientAllAppointments',
  suffix: 'AllAppointments',
  run: () => readAll(),
});

export const patientClinicAppointments = readOperation({
  type: 'FETCH_PATIENT_CLINIC_APPOINTMENTS',
  field: 'patientClinicAppointments',
  suffix: 'ClinicAppointments',
  run: () => readAll('clinic'),
});

export const patientOnlineAppointments = readOperation({
  type: 'FETCH_PATIENT_ONLINE_APPOINTMENTS',
  field: 'patientOnlineAppointments',
  suffix: 'OnlineAppointments',
  run: () => readAll('online'),
});

export const patientAppointments = [
  patientAllAppointments,
  patientTodaysAppointments,
  patientUpcomingAppointments,
  patientHistoryAppointments,
  patientClinicAppointments,
  patientOnlineAppointments,
  patientCustomRangeAppointments,
] as const;

export const PatientAppointmentsReducer = requestSlice(patientAppointments, {
  on: { [patientCustomRangeAppointments.types.toggle]: () => ({ successCustomRangeAppointments: true }) },
});
