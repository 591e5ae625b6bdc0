import { ApiClient, Endpoints } from '@/foundation/api';
import { operation } from '@/foundation/request';
import type { PatientRoomRequest, PatientRoomStay } from '@/records';

/** Reads the patient's stay in a room. The answer is `{}` until the server has booked a stay. */
export const patientData = operation({
  type: 'GET_PATIENT_DATA_PUSHER',
  names: { reset: 'RESET_PATIENT_DATA' },
  run: async ({ data }: { data: PatientRoomRequest }) =>
    (await ApiClient.postRequestData(
      Endpoints.GET_PATIENT_DATA_PUSHER_URL,
      JSON.stringify(data),
    )) as Partial<PatientRoomStay>,
});
