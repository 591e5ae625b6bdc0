import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { doctorCalendar } from '@/features/calendar/state/doctorCalendar';
import { ApiClient, Endpoints, pathOf, usablePage, withQuery } from '@/foundation/api';
import { handle, handleLatest, notSignedIn, operation } from '@/foundation/request';
import type { AppointmentDTO, PageRecord } from '@/records';
import { appointmentDetails } from '../state/appointmentDetails';
import { readAppointment, readAppointments, type AboutAppointment } from '../state/appointmentRequests';
import { doctorLists } from '../state/doctorAppointments';
import { doctorViewRefresh } from '../state/doctorView';

/** Reads the open appointment again. Its loading and success flags are not those of `appointmentDetails`. */
export const appointmentRefresh = operation({
  type: 'UPDATE_APPOINTMENT_DETAILS_FOR_PATIENT_VIEW',
  names: {
    toggle: 'UPDATE_APPOINTMENT_DETAILS_FOR_PATIENT_SUCCESS_OR_ERROR_TOGGLE',
    reset: appointmentDetails.types.reset,
  },
  run: readAppointment,
});

const readAll = (filter?: 'clinic' | 'online') =>
  readAppointments(withQuery(Endpoints.FETCH_PATIENT_APPOINTMENTS_URL, { filter }));
export const patientAllAppointments = operation({
  type: 'FETCH_PATIENT_ALL_APPOINTMENTS',
  names: { reset: 'RESET_PATIENT_ALL_APPOINTMENTS' },
  run: () => readAll(),
});
export const patientClinicAppointments = operation({
  type: 'FETCH_PATIENT_CLINIC_APPOINTMENTS',
  run: () => readAll('clinic'),
});
export const patientOnlineAppointments = operation({
  type: 'FETCH_PATIENT_ONLINE_APPOINTMENTS',
  run: () => readAll('online'),
});

const resetTogether = { reset: 'FETCH_DOCTOR_ALL_CLINIC_ONLINE_APPOINTMENTS_RESET' };
export const doctorAllAppointments = operation({
  type: 'FETCH_DOCTOR_ALL_APPOINTMENTS',
  names: resetTogether,
  run: () => readAppointments(Endpoints.FETCH_DOCTOR_APPOINTMENTS_URL),
});
async function readFirstPage(appointmentType: 'Clinic' | 'Online') {
  const url = withQuery(Endpoints.FETCH_DOCTOR_APPOINTMENTS_PAGINATED_URL, { appointmentType });
  const page = usablePage(await ApiClient.getRequestData<PageRecord<AppointmentDTO>>(url));
  return page === notSignedIn ? page : page.content;
}
export const doctorClinicAppointments = operation({
  type: 'FETCH_DOCTOR_CLINIC_APPOINTMENTS',
  names: resetTogether,
  run: () => readFirstPage('Clinic'),
});
export const doctorOnlineAppointments = operation({
  type: 'FETCH_DOCTOR_ONLINE_APPOINTMENTS',
  names: resetTogether,
  run: () => readFirstPage('Online'),
});

const send = (url: string, { appointmentId }: AboutAppointment) =>
  ApiClient.putRequestData(url + pathOf(appointmentId));
export const markAppointmentAsPaymentCollected = operation({
  type: 'MARK_APPOINTMENT_PAYMENT_COLLECTED',
  names: { reset: 'RESET_APPOINTMENT_DATA' },
  run: (request: AboutAppointment) => send(Endpoints.MARK_APPOINTMENT_AS_PAYMENT_COLLECTED_URL, request),
});
export const markAppointmentAsPaymentNotCollected = operation({
  type: 'MARK_APPOINTMENT_PAYMENT_NOT_COLLECTED',
  names: { reset: 'RESET_APPOINTMENT_DATA' },
  run: (request: AboutAppointment) => send(Endpoints.MARK_APPOINTMENT_AS_PAYMENT_NOT_COLLECTED_URL, request),
});

const afterPayment = {
  changes: [appointmentDetails, ...doctorLists, doctorCalendar],
  *then(_: unknown, { appointmentId }: AboutAppointment): SagaIterator {
    yield put(doctorViewRefresh.request({ appointmentId }));
  },
};

export const referredDoctors = operation({
  type: 'FETCH_REFERRED_DOCTOR_FOR_PATIENT',
  run: ({ data }: { data: object }) =>
    ApiClient.postRequestData(Endpoints.GET_REFERRED_DOCTORS_URL, JSON.stringify(data)),
});

export const unusedAppointmentsHandlers = [
  handleLatest(appointmentRefresh),
  handleLatest(patientAllAppointments),
  handleLatest(patientClinicAppointments),
  handleLatest(patientOnlineAppointments),
  handleLatest(doctorAllAppointments),
  handleLatest(doctorClinicAppointments),
  handleLatest(doctorOnlineAppointments),
  handle(markAppointmentAsPaymentCollected, afterPayment),
  handle(markAppointmentAsPaymentNotCollected, afterPayment),
  handleLatest(referredDoctors),
];
