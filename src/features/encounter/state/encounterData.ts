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

/** A doctor must not miss a call for want of its chat: one that is missing or cannot be read is empty. */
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
  // What an earlier fetch has left is gone at once.
  on: { [encounterData.types.request]: () => ({ encounterData: null }) },
});
