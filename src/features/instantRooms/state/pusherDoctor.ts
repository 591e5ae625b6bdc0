import { ApiClient, Endpoints, usableList } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { InstantDoctor } from '@/records';

/** Every doctor with an open room, whatever the speciality. */
export const pusherDoctor = readOperation({
  type: 'PUSHER_DOCTOR',
  field: 'pusherDoctor',
  run: () => ApiClient.getRequestData<InstantDoctor[]>(Endpoints.PUSHER_DOCTOR_URL).then(usableList),
});

export const PusherDoctorReducer = requestSlice([pusherDoctor]);
