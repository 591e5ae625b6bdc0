/** Requests about a single instant appointment. This app sends none of them, but their names must stay. */
import { ApiClient, Endpoints } from '@/foundation/api';
import { handle, handleLatest, operation } from '@/foundation/request';
import type { InstantStartEncounterRequest, PatientRoomRequest } from '@/records';

export const instantBooking = operation({
  type: 'BOOK_PUSHER_APPOINTMENT',
  run: ({ appointmentData }: { appointmentData: InstantStartEncounterRequest }) =>
    ApiClient.postRequestData(Endpoints.BOOK_PUSHER_APPOINTMENT_URL, JSON.stringify(appointmentData)),
});
export const instantCancellation = operation({
  type: 'CANCEL_PATIENT_INSTANT_APPOINTMENT',
  run: ({ cancelAppointmentData }: { cancelAppointmentData: PatientRoomRequest }) =>
    ApiClient.postRequestData(
      Endpoints.CANCEL_PATIENT_INSTANT_APPOINTMENT_URL,
      JSON.stringify(cancelAppointmentData),
    ),
});
export const instantEnd = operation({
  type: 'END_PUSHER_APPOINTMENT',
  run: ({ data }: { data: PatientRoomRequest }) =>
    ApiClient.postRequestData(Endpoints.END_PUSHER_APPOINTMENT_URL, JSON.stringify(data)),
});
export const instantPatientData = operation({
  type: 'GET_PATIENT_DATA_INSTANT_APPOINTMENT',
  run: () => ApiClient.getRequestData<unknown>(Endpoints.GET_PATIENT_DATA_INSTANT_APPOINTMENT_URL),
});

export const unusedInstantRoomsHandlers = [
  handle(instantBooking),
  handle(instantCancellation),
  handle(instantEnd),
  handleLatest(instantPatientData),
];
