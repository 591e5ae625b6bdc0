/** What a doctor changes in the own room. */
import { answerWith, ApiClient, Endpoints } from '@/foundation/api';
import { operation, requestSlice, underWay } from '@/foundation/request';
import type {
  ChannelUserAppointment,
  InstantAvailabilityRequest,
  InstantChangeStatusRequest,
  InstantStartEncounterReply,
  InstantStartEncounterRequest,
} from '@/records';

const post = (url: string, request: object) => ApiClient.postRequestData(url, JSON.stringify(request));

export const availabilityChange = operation({
  type: 'CHANGE_AVAILABILITY_STATUS_INSTANT_APPOINTMENT',
  run: ({ changeAvailabilityStatusData }: { changeAvailabilityStatusData: InstantAvailabilityRequest }) =>
    post(Endpoints.CHANGE_AVAILABILITY_STATUS_URL, changeAvailabilityStatusData),
});

/** Calls the next patient, declines one, or asks who the current one is. What it answers is told by `event_name`. */
export const patientStatusChange = operation({
  type: 'CHANGE_PATIENT_STATUS',
  names: { reset: 'RESET_CHANNEL_APPOINTMENT' },
  run: async ({ changeStatus }: { changeStatus: InstantChangeStatusRequest }) =>
    (await post(Endpoints.CHANGE_PATIENT_STATUS_URL, changeStatus)) as Partial<ChannelUserAppointment> | null,
});

export const ChangePatientStatusReducer = requestSlice([underWay('isLoading', patientStatusChange)]);

export const encounterStart = operation({
  type: 'START_PUSHER_ENCOUNTER',
  run: async ({ encounter }: { encounter: InstantStartEncounterRequest }) =>
    answerWith<InstantStartEncounterReply>(
      'appointmentId',
      await post(Endpoints.START_PUSHER_ENCOUNTER_URL, encounter),
    ),
});

/** Declines everyone who waits. */
export const declineAll = operation({
  type: 'DECLINE_ALL_APPOINTMENTS',
  run: ({ changeStatus }: { changeStatus: InstantChangeStatusRequest }) =>
    ApiClient.postRequestData(Endpoints.DECLINE_ALL_APPOINTMENTS_URL, JSON.stringify(changeStatus), true),
});
