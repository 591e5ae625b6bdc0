import { handle, handleFirst, handleLatest, type Handlers } from '@/foundation/request';
import { appointmentChatOpening } from '../state/appointmentChat';
import { chatSignIn, chatSignOut } from '../state/chatSignIn';
import { encounterMessages } from '../state/encounterMessages';
import { supportAgent, supportChatOpening } from '../state/medicalSupport';
import { followChatEvents } from './chatEvents';
import { followPushToken, registerForPushes } from './chatPushes';
import { chatTimeHandlers } from './chatTime';
import { groupChannels } from './groupChannels';
import { messaging } from './messaging';

/** Kept apart from `chatHandlers`: a user's sign-out cancels those, and only then signs out of the chat. */
export const lastingChatHandlers: Handlers = [handleFirst(chatSignOut)];

export const chatHandlers: Handlers = [
  handleLatest(chatSignIn, { then: registerForPushes }),
  followChatEvents,
  followPushToken,
  handle(appointmentChatOpening),
  ...groupChannels,
  ...messaging,
  ...chatTimeHandlers,
  handleLatest(encounterMessages),
  handle(supportAgent),
  handleFirst(supportChatOpening),
];
