import { ApiClient, Endpoints, usablePage, withQuery } from '@/foundation/api';
import { notSignedIn, pagedOperation, readOperation, requestSlice } from '@/foundation/request';
import type { AppointmentDTO, PageRecord } from '@/records';
import { idOf, pagesOf, readAppointments, readRange, type TimeRange } from './appointmentRequests';

// The patient's lists answer to the same three resets.
export const doctorTodaysAppointments = pagedOperation({
  type: 'FETCH_DOCTOR_TODAYS_APPOINTMENTS',
  names: { reset: 'RESET_TODAYS_APPOINTMENTS' },
  field: 'doctorTodaysAppointments',
  suffix: 'TodaysAppointments',
  pagination: 'doctorTodaysAppointmentsPagination',
  run: pagesOf('isTodayAndChatOnly'),
  idOf,
});

export const doctorUpcomingAppointments = pagedOperation({
  type: 'FETCH_DOCTOR_UPCOMING_APPOINTMENTS',
  names: { reset: 'RESET_UPCOMING_APPOINTMENTS' },
  field: 'doctorUpcomingAppointments',
  suffix: 'UpcomingAppointments',
  pagination: 'doctorUpcomingAppointmentsPagination',
  run: pagesOf('isUpcoming'),
  idOf,
});

export const doctorHistoryAppointments = pagedOperation({
  type: 'FETCH_DOCTOR_HISTORY_APPOINTMENTS',
  names: { reset: 'RESET_HISTORY_REDUCER' },
  field: 'doctorHistoryAppointments',
  suffix: 'HistoryAppointments',
  pagination: 'doctorHistoryAppointmentsPagination',
  run: pagesOf('isPrevious'),
  idOf,
});

export const doctorCustomRangeAppointments = readOperation({
  type: 'FETCH_DOCTOR_CUSTOM_RANGE_APPOINTMENTS',
  field: 'doctorCustomRangeAppointments',
  suffix: 'CustomRangeAppointments',
  // It is always the day from now on: a later "now" does not make it another list.
  about: () => '',
  run: (range: TimeRange) => readRange(Endpoints.FETCH_DOCTOR_CUSTOM_RANGE_APPOINTMENTS_URL, range),
});

const resetTogether = { reset: 'FETCH_DOCTOR_ALL_CLINIC_ONLINE_APPOINTMENTS_RESET' };

export const doctorAllAppointments = readOperation({
  type: 'FETCH_DOCTOR_ALL_APPOINTMENTS',
  names: resetTogether,
  field: 'doctorAllAppointments',
  suffix: 'AllAppointments',
  run: () => readAppointments(Endpoints.FETCH_DOCTOR_APPOINTMENTS_URL),
});

async function readFirstPage(appointmentType: 'Clinic' | 'Online') {
  const url = withQuery(Endpoints.FETCH_DOCTOR_APPOINTMENTS_PAGINATED_URL, { appointmentType });
  const page = usablePage(await ApiClient.getRequestData<PageRecord<AppointmentDTO>>(url));
  return page === notSignedIn ? page : page.content;
}

export const doctorClinicAppointments = readOperation({
  type: 'FETCH_DOCTOR_CLINIC_APPOINTMENTS',
  names: resetTogether,
  field: 'doctorClinicAppointments',
  suffix: 'ClinicAppointments',
  run: () => readFirstPage('Clinic'),
});

export const doctorOnlineAppointments = readOperation({
  type: 'FETCH_DOCTOR_ONLINE_APPOINTMENTS',
  names: resetTogether,
  field: 'doctorOnlineAppointments',
  suffix: 'OnlineAppointments',
  run: () => readFirstPage('Online'),
});

/** Every list of the doctor's appointments: the `changes` of a write that changes one. */
export const doctorLists = [
  doctorAllAppointments,
  doctorTodaysAppointments,
  doctorUpcomingAppointments,
  doctorHistoryAppointments,
  doctorClinicAppointments,
  doctorOnlineAppointments,
  doctorCustomRangeAppointments,
] as const;

export const DoctorAppointmentsReducer = requestSlice(doctorLists, {
  on: { [doctorCustomRangeAppointments.types.toggle]: () => ({ successCustomRangeAppointments: true }) },
});
