/*
 * Connects the encounter chat's two reads and its one write with the request helpers.
 */
import { put } from 'redux-saga/effects';
import { handle, handleLatest } from '@/foundation/request';
import { encounterMessages, messagingData, newEncounterMessage } from '../state/encounterChat';

export const watchFetchMessagingData = () => handleLatest(messagingData);
export const watchFetchChatMessages = () => handleLatest(encounterMessages);
export const watchAddChatMessage = () =>
  handle(newEncounterMessage, {
    // Reads the same chat's messages again, but only if the request asked for it; the answer
    // itself is not used.
    *then(_, { appointmentId, message, fetchMessagesAgain }) {
      if (fetchMessagesAgain) yield put(encounterMessages.request({ appointmentId, chatId: message.chatId }));
    },
  });
