import { Endpoints, withQuery } from '@/foundation/api';
import { pagedOperation, readOperation, requestSlice } from '@/foundation/request';
import { idOf, pagesOf, readAppointments, readRange, type TimeRange } from './appointmentRequests';

// The doctor's lists answer to the same three resets.
export const patientTodaysAppointments = pagedOperation({
  type: 'FETCH_PATIENT_TODAYS_APPOINTMENTS',
  names: { reset: 'RESET_TODAYS_APPOINTMENTS' },
  field: 'patientTodaysAppointments',
  suffix: 'TodaysAppointments',
  pagination: 'patientTodaysAppointmentsPagination',
  run: pagesOf('isTodayAndChatOnly'),
  idOf,
});

export const patientUpcomingAppointments = pagedOperation({
  type: 'FETCH_PATIENT_UPCOMING_APPOINTMENTS',
  names: { reset: 'RESET_UPCOMING_APPOINTMENTS' },
  field: 'patientUpcomingAppointments',
  suffix: 'UpcomingAppointments',
  pagination: 'patientUpcomingAppointmentsPagination',
  run: pagesOf('isUpcoming'),
  idOf,
});

export const patientHistoryAppointments = pagedOperation({
  type: 'FETCH_PATIENT_HISTORY_APPOINTMENTS',
  names: { reset: 'RESET_HISTORY_REDUCER' },
  field: 'patientHistoryAppointments',
  suffix: 'HistoryAppointments',
  pagination: 'patientHistoryAppointmentsPagination',
  run: pagesOf('isPrevious'),
  idOf,
});

export const patientCustomRangeAppointments = readOperation({
  type: 'FETCH_PATIENT_CUSTOM_RANGE_APPOINTMENTS',
  field: 'patientCustomRangeAppointments',
  suffix: 'CustomRangeAppointments',
  // It is always the day from now on: a later "now" does not make it another list.
  about: () => '',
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
