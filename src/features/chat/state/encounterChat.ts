/** The back end's own chat of an encounter, which has nothing to do with the chat service. */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import type { AboutAppointment } from '@/features/appointments/state/appointmentRequests';
import { ApiClient, Endpoints, pathOf, usableList, usableRecord } from '@/foundation/api';
import { localAction, notSignedIn, operation, requestSlice } from '@/foundation/request';
import type { EncounterChatMessage, EncounterChatMessageRequest, EncounterSession } from '@/records';

export const messagingData = operation({
  type: 'FETCH_MESSAGING_DATA',
  field: 'messagingData',
  // The two reads run one after the other, so the second is not sent if the first finds nobody
  // signed in. If either fails, the whole operation fails and neither result is handed on.
  async run() {
    const confirmedAppointments = await ApiClient.getRequestData(Endpoints.FETCH_CONFIRMED_APPOINTMENTS_URL);
    if (confirmedAppointments === notSignedIn) return notSignedIn;
    const unreadMessages = await ApiClient.getRequestData(Endpoints.FETCH_UNREAD_MESSAGES_URL);
    return { confirmedAppointments, unreadMessages };
  },
});

/**
 * Keeps the chat's id in the state. `encounterMessages` does not look it up there: the caller has
 * to pass it in the request.
 */
export const setChatId = localAction<number>('SET_CHAT_ID');
/**
 * Makes the next load count as the first again and drops the messages held, but leaves `chatId` as
 * it is.
 */
export const fetchChatMessagesInitailCallToggleAction = localAction(
  'FETCH_CHAT_MESSAGES_INITIAL_CALL_TOGGLE',
);

const readMessages = async (chatId: number) =>
  usableList(
    await ApiClient.getRequestData<EncounterChatMessage[]>(
      Endpoints.FETCH_CHAT_MESSAGES_URL + pathOf(chatId),
    ),
  );

/**
 * The session is read for its `chatId`, without which the messages cannot be asked for.
 */
const readSession = async ({ appointmentId }: AboutAppointment) =>
  usableRecord(
    'chatId',
    await ApiClient.getRequestData<EncounterSession>(
      Endpoints.FETCH_ENCOUNTER_SESSION_URL + pathOf(appointmentId),
    ),
  );

export const encounterMessages = operation({
  type: 'FETCH_CHAT_MESSAGES',
  field: 'chatMessages',
  fetchFirstTime: false,
  *run(
    request: AboutAppointment & { chatId?: number | null },
  ): SagaIterator<EncounterChatMessage[] | typeof notSignedIn> {
    // A missing, null or zero id goes the longer way through the session. For appointment 7 with a
    // session whose `chatId` is 12, the messages of chat 12 are read and 12 is then stored.
    if (request.chatId) return yield call(readMessages, request.chatId);
    const session: EncounterSession | typeof notSignedIn = yield call(readSession, request);
    if (session === notSignedIn) return notSignedIn;
    const messages: EncounterChatMessage[] = yield call(readMessages, session.chatId);
    // Stored only after the messages have arrived, so a failed read does not set an id. It comes
    // before the return, so the id is in the state by the time success is announced.
    yield put(setChatId(session.chatId));
    return messages;
  },
});

export interface NewEncounterMessage extends AboutAppointment {
  message: EncounterChatMessageRequest;
  fetchMessagesAgain?: boolean;
}

export const newEncounterMessage = operation({
  type: 'ADD_CHAT_MESSAGE',
  field: 'addChatMessage',
  fetchFirstTime: false,
  // Sends only the message, turned into JSON here; the other fields of the request stay in the
  // app.
  run: ({ message }: NewEncounterMessage) =>
    ApiClient.postRequestData(Endpoints.ADD_CHAT_MESSAGE_URL, JSON.stringify(message)),
});

export const MessagingDataReducer = requestSlice([messagingData]);
export const AddChatMessageReducer = requestSlice([newEncounterMessage]);
/**
 * `initialCall` is true until the first load has ended. Each handler returns just the fields that
 * it changes.
 */
export const ChatMessagesReducer = requestSlice([encounterMessages], {
  initial: { initialCall: true, chatId: null as number | null },
  on: {
    [encounterMessages.types.success]: () => ({ initialCall: false }),
    // A failure ends the first load too, or a screen that waits for `initialCall` to turn false
    // would wait on.
    [encounterMessages.types.failure]: () => ({ initialCall: false }),
    [fetchChatMessagesInitailCallToggleAction.type]: () => ({ initialCall: true, chatMessages: null }),
    [setChatId.type]: (_, { payload }: ReturnType<typeof setChatId>) => ({ chatId: payload }),
  },
});
