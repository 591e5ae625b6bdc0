import { ApiClient, Endpoints, usableList } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { InstantSpecialtyCount } from '@/records';

/** How many doctors have an open room, by speciality. */
export const pusherSpecialty = readOperation({
  type: 'PUSHER_SPECIALTY',
  names: { reset: 'PUSHER_SPECIALTY_RESET' },
  field: 'pusherSpecialty',
  run: () =>
    ApiClient.getRequestData<InstantSpecialtyCount[]>(Endpoints.PUSHER_SPECIALTY_URL).then(usableList),
});

export const PusherSpecialtyReducer = requestSlice([pusherSpecialty]);
