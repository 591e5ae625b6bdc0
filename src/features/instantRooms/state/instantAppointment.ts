/** Operations of the back end on a single instant appointment. The rooms do without them. */
import { ApiClient, Endpoints } from '@/foundation/api';
import { operation, readOperation, requestSlice } from '@/foundation/request';
import type { InstantStartEncounterRequest, PatientRoomRequest } from '@/records';

export const instantBooking = operation({
  type: 'BOOK_PUSHER_APPOINTMENT',
  field: 'appointmentRes',
  fields: {
    isLoading: 'appointmentIsLoading',
    success: 'appointmentSuccess',
    error: 'errorAppointment',
    fetchFirstTime: 'appointmentFetchFirstTime',
    appointmentResError: 'appointmentError',
  },
  run: ({ appointmentData }: { appointmentData: InstantStartEncounterRequest }) =>
    ApiClient.postRequestData(Endpoints.BOOK_PUSHER_APPOINTMENT_URL, JSON.stringify(appointmentData)),
});
export const BookPusherAppointmentReducer = requestSlice([instantBooking]);

export const instantCancellation = operation({
  type: 'CANCEL_PATIENT_INSTANT_APPOINTMENT',
  field: 'cancelAppointment',
  suffix: 'CancelAppointment',
  run: ({ cancelAppointmentData }: { cancelAppointmentData: PatientRoomRequest }) =>
    ApiClient.postRequestData(
      Endpoints.CANCEL_PATIENT_INSTANT_APPOINTMENT_URL,
      JSON.stringify(cancelAppointmentData),
    ),
});
export const CancelPatientInstantAppointmentReducer = requestSlice([instantCancellation]);

export const instantEnd = operation({
  type: 'END_PUSHER_APPOINTMENT',
  field: 'endPusherAppointment',
  fields: {
    isLoading: 'endPusherAppointmentIsLoading',
    success: 'endPusherAppointmentSuccess',
    error: 'errorendPusherAppointment',
    fetchFirstTime: 'endPusherAppointmentFetchFirstTime',
  },
  run: ({ data }: { data: PatientRoomRequest }) =>
    ApiClient.postRequestData(Endpoints.END_PUSHER_APPOINTMENT_URL, JSON.stringify(data)),
});
export const GetEndPusherAppointmentReducer = requestSlice([instantEnd]);

export const instantPatientData = readOperation({
  type: 'GET_PATIENT_DATA_INSTANT_APPOINTMENT',
  field: 'patientDataInstantAppointment',
  fields: {
    isLoading: 'patientDataInstantAppointmentIsLoading',
    success: 'patientDataInstantAppointmentSuccess',
    error: 'errorPatientDataInstantAppointment',
    fetchFirstTime: 'patientDataInstantAppointmentFetchFirstTime',
  },
  run: () => ApiClient.getRequestData<unknown>(Endpoints.GET_PATIENT_DATA_INSTANT_APPOINTMENT_URL),
});
export const GetPatientDataInstantAppointmentReducer = requestSlice([instantPatientData]);
