/*
 * Signs in over HTTP and then talks through one socket, on which answers and events arrive mixed.
 * Frames with `event` collect in `events` in order of arrival, and any other frame settles the
 * request whose number it carries. The caller gets the line only after `hello` has been answered.
 */
import { once } from 'node:events';
import { WebSocket } from 'ws';
import type { ChatAnswerFrame, ChatEventFrame, ChatRequests, LoginResponse } from '@/records';

/** Signs in to a running back end and opens its chat socket. A refused request rejects with the refusal's code. */
export async function chatLine(url: string, { phone, password }: { phone: string; password: string }) {
  const body = JSON.stringify({ username: phone, password });
  const signIn = await fetch(`${url}/api/authenticate`, { method: 'POST', body });
  const token = ((await signIn.json()) as LoginResponse).id_token;
  const socket = new WebSocket(`${url.replace('http', 'ws')}/dev/chat`);
  const events: ChatEventFrame[] = [];
  const waiting: ((answer: ChatAnswerFrame) => void)[] = [];
  socket.on('message', (data) => {
    const frame = JSON.parse(String(data)) as ChatAnswerFrame | ChatEventFrame;
    if ('event' in frame) events.push(frame);
    else waiting[frame.id]?.(frame);
  });
  await once(socket, 'open');

  const ask = <Name extends keyof ChatRequests>(name: Name, given: ChatRequests[Name]['in']) =>
    new Promise<ChatRequests[Name]['out']>((resolve, reject) => {
      // The id is the place that the callback takes in `waiting` right after: 0 for the first
      // request, 1 for the second. No answer can be handled between the two statements. Answered
      // callbacks stay in the array, or an id would be used twice.
      socket.send(JSON.stringify({ id: waiting.length, do: name, with: given }));
      waiting.push((answer) =>
        'error' in answer ? reject(new Error(answer.error)) : resolve(answer.ok as never),
      );
    });
  const say = (channelUrl: string, text: string, key?: string) =>
    ask('send', { url: channelUrl, text, key, file: null });

  await ask('hello', { token, nickname: '', imageUrl: null });
  return { ask, say, events, token };
}
