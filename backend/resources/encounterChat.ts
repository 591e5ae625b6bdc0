/*
 * Keeps the chat between the two parties of an appointment, in one map in the shared state. An id
 * from a request first passes ownChatId, which proves that the caller is a party and gives the key
 * of that map. A chat needs no setup, as its entry appears with the first message.
 */
import type { EncounterChatMessage, EncounterSession } from '@/records';
import { signedIn } from '../http/caller';
import * as input from '../http/input';
import { resource, type Call } from '../http/resource';
import { ownAppointment } from '../model/appointments';
import { newId } from '../model/State';
import { toServerTime } from '../model/time';

export const encounterChat = resource({
  'GET /api/encounter/session/:id': 'signed in',
  'GET /api/chat_message/view/chat/:id': 'signed in',
  'POST /api/chat_message/addAndNotify': 'signed in',
  'GET /api/appointment/confirmed': 'signed in',
  'GET /api/encounter/unreadMessages': 'signed in',
});

/** An encounter's chat has the id of its appointment. */
const ownChatId = (c: Call, id: unknown) =>
  ownAppointment(c.var.state, signedIn(c), input.wholeNumber(id)).id;
/**
 * A chat without messages has no entry and reads as empty. Access is not checked here, so pass
 * only an id that ownChatId returned.
 */
const messagesOf = (c: Call, chatId: number) => c.var.state.chats.ofEncounters.get(chatId) ?? [];

encounterChat.get('/api/encounter/session/:id', (c) =>
  c.json<EncounterSession>({ chatId: ownChatId(c, c.req.param('id')) }),
);

encounterChat.get('/api/chat_message/view/chat/:id', (c) =>
  c.json(messagesOf(c, ownChatId(c, c.req.param('id')))),
);

encounterChat.post('/api/chat_message/addAndNotify', async (c) => {
  // The sender comes from the session, so a fromUser in the body has no effect.
  const fromUser = signedIn(c).account.id;
  const body = await input.jsonBody(c);
  const chatId = ownChatId(c, body.chatId);
  const message = input.text(body.message);
  const date = toServerTime(input.dateTime(body.date));
  const added: EncounterChatMessage = { messageId: newId(c.var.state), message, date, fromUser };
  // Storing a new array also covers the first message, which would be lost if it were pushed onto
  // the fallback of messagesOf. Nothing is awaited between reading and storing, so two posts at
  // once cannot overwrite each other.
  c.var.state.chats.ofEncounters.set(chatId, [...messagesOf(c, chatId), added]);
  return c.json(added);
});

// The app can still ask for these, but no screen shows them, so they are empty.
for (const path of ['/api/appointment/confirmed', '/api/encounter/unreadMessages'])
  encounterChat.get(path, (c) => signedIn(c) && c.json([]));
