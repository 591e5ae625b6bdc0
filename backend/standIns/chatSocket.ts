/*
 * Carries chat requests and events over one socket. A request has an `id`, which its answer
 * repeats together with either `ok` or `error`; events are sent unasked. `hello` stores the
 * session's token, and its owner is looked up anew for each later request and each event, so an
 * ended session stops both while the socket stays open. Everything but `hello` is answered by
 * `chatRequests`.
 */
import type { IncomingMessage } from 'node:http';
import type { WebSocket } from 'ws';
import type { ChatAnswerFrame, ChatEventFrame } from '@/records';
import * as input from '../http/input';
import { announce, otherMember, type Channel, type ChannelEvent } from '../model/chats';
import type { Person, State } from '../model/State';
import { Refusal } from '../refusals';
import { chatViews } from '../views/chatViews';
import { chatRequests, type Given } from './chatRequests';

const TYPING_MS = 5000;

/**
 * A frame without a usable `id` gives `undefined`, and the connection is closed, as an error
 * answer could not be matched to any request.
 */
function requestIn(frame: string) {
  try {
    const { id, do: name, with: given } = input.record(JSON.parse(frame));
    return { id: input.wholeNumber(id), name: input.text(name), given: input.record(given) };
  } catch {
    return undefined;
  }
}

/** Plays the chat service, in a protocol of our own. The token given with `hello` is valid as long as its session. */
export function chatSocket(state: State, socket: WebSocket, { headers }: IncomingMessage) {
  const views = chatViews(state, `http://${headers.host}`);
  const send = (frame: ChatAnswerFrame | ChatEventFrame) => socket.send(JSON.stringify(frame));
  const typingEnds = new Map<Channel, NodeJS.Timeout>();
  let token = '';

  function ownerOf(sessionToken: string) {
    const person = state.sessions.subjectOf(sessionToken);
    if (!person) throw new Refusal('unauthorized', { en: 'Please sign in.', ar: 'الرجاء تسجيل الدخول.' });
    return person;
  }

  function hello(given: Given) {
    // The owner is checked before `token` is replaced, so a refused `hello` leaves an earlier
    // sign-in on this connection as it was.
    const caller = ownerOf(input.text(given.token));
    const nickname = input.optional(given.nickname, input.text);
    const imageUrl = input.optional(given.imageUrl, input.text);
    token = input.text(given.token);
    // The profile is replaced only if a nickname is given; a picture alone changes nothing.
    if (nickname) state.chats.profiles.set(caller.account.id, { nickname, imageUrl });
    return views.user(caller);
  }

  function answer(name: string, given: Given) {
    if (name === 'hello') return hello(given);
    const caller = ownerOf(token);
    function setTyping(channel: Channel, typing: boolean) {
      // Each call first stops the channel's running timer, so continued typing starts the 5
      // seconds afresh. If nothing follows, the timer makes this same call with `false`, and the
      // other member sees the typing end.
      clearTimeout(typingEnds.get(channel));
      if (typing) typingEnds.set(channel, setTimeout(() => setTyping(channel, false), TYPING_MS).unref());
      const userId = String(caller.account.id);
      announce(state, channel, { event: 'typing', userId, typing }, [otherMember(channel, caller)]);
    }
    const requests = chatRequests({ state, caller, views, setTyping });
    // Only the table's own keys are admitted, so a name such as `toString` does not reach an
    // inherited function.
    return requests[input.oneOf(Object.keys(requests))(name) as keyof typeof requests](given);
  }

  function listener(to: Person, channel: Channel, event: ChannelEvent) {
    if (to === state.sessions.subjectOf(token)) send(views.event(channel, event, to));
  }
  state.chats.listeners.add(listener);
  socket.once('close', () => state.chats.listeners.delete(listener));

  socket.on('message', (frame) => {
    const request = requestIn(String(frame));
    if (!request) return socket.close();
    try {
      send({ id: request.id, ok: answer(request.name, request.given) });
    } catch (error) {
      // Refusals are expected and reach the app by their code. Anything else is logged here, and
      // the app learns only `server_error`.
      if (!(error instanceof Refusal)) console.error(error);
      send({ id: request.id, error: error instanceof Refusal ? error.code : 'server_error' });
    }
  });
}
