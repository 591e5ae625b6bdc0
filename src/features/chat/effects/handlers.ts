import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { handle, handleFirst, handleLatest, type Handlers } from '@/foundation/request';
import { chat } from '@/platform/chat';
import { appointmentChatOpening } from '../state/appointmentChat';
import { chatSignIn, chatSignOut } from '../state/chatSignIn';
import { supportAgent, supportChatOpening } from '../state/medicalSupport';
import { followChatEvents } from './chatEvents';
import { chatTimeHandlers } from './chatTime';
import { groupChannels } from './groupChannels';
import { messaging } from './messaging';

/** The chat works without pushes too. */
function* registerForPushes(): SagaIterator {
  try {
    yield call(chat.registerPushToken);
    yield call(chat.askForAllPushes);
  } catch {
    console.warn('The chat pushes were not registered');
  }
}

/** It runs just when the session's runs are dropped, and must finish. */
export const lastingChatHandlers: Handlers = [handleFirst(chatSignOut)];

export const chatHandlers: Handlers = [
  handleLatest(chatSignIn, { then: registerForPushes }),
  followChatEvents,
  handle(appointmentChatOpening),
  ...groupChannels,
  ...messaging,
  ...chatTimeHandlers,
  handle(supportAgent),
  handleFirst(supportChatOpening),
];
