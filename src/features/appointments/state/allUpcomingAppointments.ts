import { Endpoints } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import { readAppointments } from './appointmentRequests';

/** The whole list at once, for a form in which the patient picks an appointment. */
export const allUpcomingAppointments = readOperation({
  type: 'FETCH_PATIENT_ALL_UPCOMING_APPOINTMENTS',
  field: 'patientUpcomingAppointments',
  run: () => readAppointments(Endpoints.FETCH_PATIENT_UPCOMING_APPOINTMENTS_URL),
});

export const PatientUpcomingAppointmentsReducer = requestSlice([allUpcomingAppointments]);
