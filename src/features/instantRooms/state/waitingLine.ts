import { ApiClient, Endpoints, usableList, withQuery } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { notSignedIn, readOperation, requestSlice } from '@/foundation/request';
import type { InstantRoomChannel, InstantWaitingListEntry } from '@/records';

export async function readPatientCount(channelName: InstantRoomChannel) {
  const url = withQuery(Endpoints.GET_PATIENT_COUNT_URL, { channelName });
  const answer = await ApiClient.getRequestData<number | string>(url);
  if (answer === notSignedIn) return answer;
  // When the server names no content type, a bare number arrives as text.
  if (!/^\d+$/.test(String(answer))) throw UNREADABLE_ANSWER;
  return Number(answer);
}

/** How many patients wait, without the one in review and any in a consultation. */
export const patientCount = readOperation({
  type: 'GET_PATIENT_COUNT_ACTION',
  names: {
    success: 'GET_PATIENT_COUNT_SUCCESS_ACTION',
    failure: 'GET_PATIENT_COUNT_ERROR_ACTION',
    toggle: 'GET_PATIENT_COUNT_SUCCESS_OR_ERROR_TOGGLE_ACTION',
    reset: 'RESET_PATIENT_COUNT_ACTION',
  },
  field: 'patientCount',
  run: ({ channel_name }: { channel_name: InstantRoomChannel }) => readPatientCount(channel_name),
});

export const GetPatientCountReducer = requestSlice([patientCount]);

export const readWaitingList = (channelName: InstantRoomChannel) =>
  ApiClient.getRequestData<InstantWaitingListEntry[]>(
    withQuery(Endpoints.GET_LIST_OF_ALL_PATIENTS_IN_ROOM_URL, { channelName }),
  ).then(usableList);

/** The patients who wait, in their order. */
export const waitingList = readOperation({
  type: 'GET_LIST_OF_ALL_PATIENTS_IN_ROOM_ACTION',
  names: {
    success: 'GET_LIST_OF_ALL_PATIENTS_IN_ROOM_SUCCESS_ACTION',
    failure: 'GET_LIST_OF_ALL_PATIENTS_IN_ROOM_ERROR_ACTION',
    toggle: 'GET_LIST_OF_ALL_PATIENTS_IN_ROOM_SUCCESS_OR_ERROR_TOGGLE_ACTION',
  },
  field: 'patientList',
  run: ({ presenceChannel }: { presenceChannel: InstantRoomChannel }) => readWaitingList(presenceChannel),
});

export const GetListOfAllPatientsInRoomReducer = requestSlice([waitingList]);
