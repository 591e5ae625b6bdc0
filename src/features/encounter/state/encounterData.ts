import { readAppointment, type AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { readEncounterMessages } from '@/features/chat/state/encounterMessages';
import { ApiClient, Endpoints, pathOf } from '@/foundation/api';
import { notSignedIn, readOperation, requestSlice } from '@/foundation/request';
import type { AppointmentDTO, EncounterChatMessage, EncounterJoin } from '@/records';

export interface EncounterData {
  appointmentDetails: AppointmentDTO;
  encounterDetails: Partial<EncounterJoin> | null;
  chatMessages: EncounterChatMessage[];
}

/**
 * The messages of the call's chat: none if it is missing or cannot be read, since a doctor must not miss the
 * call for that.
 */
async function messagesOf(chatId: number | undefined) {
  if (chatId === undefined) return [];
  return readEncounterMessages(chatId).catch(() => []);
}

/** All that the doctor needs beside the call. */
export const encounterData = readOperation({
  type: 'FETCH_DATA_FOR_ENCOUNTER',
  names: { reset: 'FETCH_DATA_FOR_ENCOUNTER_RESET' },
  field: 'encounterData',
  async run({ appointmentId }: AboutAppointment): Promise<EncounterData | typeof notSignedIn> {
    const appointmentDetails = await readAppointment({ appointmentId });
    if (appointmentDetails === notSignedIn) return notSignedIn;
    const url = Endpoints.FETCH_DATA_FOR_ENCOUNTER_URL + pathOf(appointmentId);
    const encounterDetails = await ApiClient.getRequestData<EncounterData['encounterDetails']>(url);
    if (encounterDetails === notSignedIn) return notSignedIn;
    const chatMessages = await messagesOf(encounterDetails?.chatid);
    return chatMessages === notSignedIn
      ? notSignedIn
      : { appointmentDetails, encounterDetails, chatMessages };
  },
});

export const DataForEncounterReducer = requestSlice([encounterData], {
  // A new request drops the earlier answer at once.
  on: { [encounterData.types.request]: () => ({ encounterData: null }) },
});
