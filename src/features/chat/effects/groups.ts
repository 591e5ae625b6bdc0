/*
 * Gathers the chat's watchers into two lists, with signing out kept apart from the rest.
 */
import { watchOpenAppointmentChat } from './appointmentChat';
import { watchChatEvents } from './chatEvents';
import { watchSendbirdLogin, watchSendbirdLogout } from './chatSignIn';
import * as chatTime from './chatTime';
import * as encounterChat from './encounterChat';
import * as groupChannels from './groupChannels';
import * as medicalSupport from './medicalSupport';
import * as messaging from './messaging';

/** It runs just when the session's runs are dropped, and must finish. */
export const lastingChatGroups = [watchSendbirdLogout];

/**
 * `Object.values` takes every export of these modules, so a new watcher joins by being exported,
 * and other values must not be exported there. An exported array stays one entry, because
 * `flatMap` removes a single level.
 */
export const chatGroups = [
  watchSendbirdLogin,
  watchChatEvents,
  watchOpenAppointmentChat,
  ...[groupChannels, messaging, chatTime, medicalSupport, encounterChat].flatMap((watchers) =>
    Object.values(watchers),
  ),
];
