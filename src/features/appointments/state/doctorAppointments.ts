import { ApiClient, Endpoints, usablePage, withQuery } from '@/foundation/api';
import { notSignedIn, pagedOperation, readOperation, requestSlice } from '@/foundation/request';
import type { AppointmentDTO, PageRecord } from '@/records';
import { readAppointments, readRange, type TimeRange } from './appointmentRequests';
import { customRangeList, historyList, todaysList, upcomingList } from './sharedLists';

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
