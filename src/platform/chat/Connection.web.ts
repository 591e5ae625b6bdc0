/*
 * Carries requests and events over one WebSocket. `ask` numbers each request and keeps a callback
 * in `waiting` until the frame with the same id arrives; frames with an `event` go to the
 * listeners instead. `open` connects and says `hello`.
 */
import { BuildConfig } from '@/foundation/config/BuildConfig';
import type { ChatAnswerFrame, ChatEventFrame, ChatRequests } from '@/records';
import { tell } from './listeners';

const RECONNECT_MS = 1000;
const ANSWER_MS = 15_000;
const CLOSED = 'The chat is not connected';

/** One user's connection to the local back end's chat. After the first `hello` it is renewed by itself until `end`. */
export class Connection {
  private socket?: WebSocket;
  private retry?: number;
  private lastId = 0;
  private readonly waiting = new Map<number, (answer: ChatAnswerFrame) => void>();
  /** Resolves when the first `hello` is answered, and rejects if that fails. */
  readonly opened = this.open();

  constructor(
    readonly userId: string,
    readonly token: string,
  ) {}

  ask<Name extends keyof ChatRequests>(name: Name, given: ChatRequests[Name]['in']) {
    return new Promise<ChatRequests[Name]['out']>((resolve, reject) => {
      const { socket } = this;
      if (socket?.readyState !== WebSocket.OPEN) return reject(new Error(CLOSED));
      const id = ++this.lastId;
      // A late answer is replaced by an error through the same callback, so the entry in `waiting`
      // is removed either way.
      const patience = setTimeout(() => this.waiting.get(id)?.({ id, error: 'No answer' }), ANSWER_MS);
      this.waiting.set(id, (answer) => {
        clearTimeout(patience);
        this.waiting.delete(id);
        if ('error' in answer) reject(new Error(answer.error));
        else resolve(answer.ok as ChatRequests[Name]['out']);
      });
      socket.send(JSON.stringify({ id, do: name, with: given }));
    });
  }

  end() {
    const { socket } = this;
    // Cleared before closing, so that `onclose` no longer recognises the socket and plans no
    // renewal.
    this.socket = undefined;
    clearTimeout(this.retry);
    socket?.close();
  }

  private async open(isRenewal = false) {
    // Only the start of the address changes: `http` becomes `ws`, and `https` becomes `wss`.
    const socket = new WebSocket(`${BuildConfig.BASE_URL.replace(/^http/, 'ws')}/dev/chat`);
    // A first attempt that fails is not repeated, while a renewal is repeated even if it closes
    // before `hello` is answered.
    let renews = isRenewal;
    this.socket = socket;
    socket.onmessage = ({ data }) => {
      if (this.socket !== socket) return;
      const frame = JSON.parse(data) as ChatAnswerFrame | ChatEventFrame;
      if ('event' in frame) tell(frame);
      else this.waiting.get(frame.id)?.(frame);
    };
    await new Promise((resolve, reject) => {
      socket.onopen = resolve;
      socket.onclose = () => {
        reject(new Error(CLOSED));
        // Requests under way fail at once instead of waiting for their timeout, even after `end`.
        this.waiting.forEach((answer, id) => answer({ id, error: CLOSED }));
        if (this.socket !== socket || !renews) return;
        tell({ event: 'connection', isOpen: false });
        // If `hello` fails on an open socket, closing it triggers `onclose`, which plans the next
        // attempt.
        this.retry = window.setTimeout(() => this.open(true).catch(() => this.socket?.close()), RECONNECT_MS);
      };
    });
    // Without a nickname the service keeps the one that it has.
    await this.ask('hello', { token: this.token, nickname: '', imageUrl: null });
    renews = true;
    tell({ event: 'connection', isOpen: true });
  }
}
