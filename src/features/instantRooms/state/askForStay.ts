import { ApiClient, Endpoints } from '@/foundation/api';
import type { InstantRoomChannel, PatientRoomStay } from '@/records';
import { stayRecord } from './stayRecord';

/** Reads the patient's stay in this room from the server, as after a write whose answer was lost. */
export async function askForStay(channel_name: InstantRoomChannel) {
  const body = JSON.stringify({ channel_name });
  const said = await ApiClient.postRequestData(Endpoints.GET_PATIENT_DATA_PUSHER_URL, body);
  return stayRecord(channel_name, said as Partial<PatientRoomStay> | null);
}
