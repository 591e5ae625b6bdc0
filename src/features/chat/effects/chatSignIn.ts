/*
 * Connects signing in to and out of the chat with the request helpers, and registers for pushes as
 * the follow-up of a sign-in.
 */
import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { handleFirst, handleLatest } from '@/foundation/request';
import { sbRegisterPushToken, sbSetNotificationPreferenceAndTemplate } from '../state/chatService';
import { chatSignIn, chatSignOut } from '../state/chatSignIn';

/** The chat works without pushes too. */
function* registerForPushes(): SagaIterator {
  // The order counts: if the first call fails, the second is skipped.
  try {
    yield call(sbRegisterPushToken);
    yield call(sbSetNotificationPreferenceAndTemplate);
  } catch {
    // The error ends here and does not reach the sign-in.
    console.warn('The chat pushes were not registered');
  }
}

export const watchSendbirdLogin = () => handleLatest(chatSignIn, { then: registerForPushes });
export const watchSendbirdLogout = () => handleFirst(chatSignOut);
