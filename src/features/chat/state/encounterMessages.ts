/** The back end's own chat of an encounter, which has nothing to do with the chat service. */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import type { AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { ApiClient, Endpoints, pathOf, usableList, usableRecord } from '@/foundation/api';
import { localAction, notSignedIn, operation } from '@/foundation/request';
import type { EncounterChatMessage, EncounterSession } from '@/records';

export const setChatId = localAction<number>('SET_CHAT_ID');

export const readEncounterMessages = async (chatId: number) =>
  usableList(
    await ApiClient.getRequestData<EncounterChatMessage[]>(
      Endpoints.FETCH_CHAT_MESSAGES_URL + pathOf(chatId),
    ),
  );

const readSession = async ({ appointmentId }: AboutAppointment) =>
  usableRecord(
    'chatId',
    await ApiClient.getRequestData<EncounterSession>(
      Endpoints.FETCH_ENCOUNTER_SESSION_URL + pathOf(appointmentId),
    ),
  );

/**
 * Uses the chat id from the request if there is one; otherwise it first asks for the encounter's
 * session to learn the id. That makes one request in the first case and two in the second.
 */
export const encounterMessages = operation({
  type: 'FETCH_CHAT_MESSAGES',
  *run(
    request: AboutAppointment & { chatId?: number | null },
  ): SagaIterator<EncounterChatMessage[] | typeof notSignedIn> {
    // A chat id of 0 counts as missing, just like null and undefined.
    if (request.chatId) return yield call(readEncounterMessages, request.chatId);
    const session: EncounterSession | typeof notSignedIn = yield call(readSession, request);
    // Without a session there is no id to read messages by, so the run ends here.
    if (session === notSignedIn) return notSignedIn;
    const messages: EncounterChatMessage[] = yield call(readEncounterMessages, session.chatId);
    // The id is stored after the messages have been read, so a read that throws leaves the stored
    // id as it was.
    yield put(setChatId(session.chatId));
    return messages;
  },
});
