import type { WebSocket } from 'ws';
import type { PushMessage, PushSocketHello } from '@/records';
import type { State } from '../model/State';

function pushTokenIn(frame: string) {
  try {
    const { pushToken } = JSON.parse(frame) as Partial<PushSocketHello>;
    return typeof pushToken === 'string' ? pushToken : undefined;
  } catch {
    return undefined;
  }
}

/** Plays the push service: the first frame names a push token, and the socket gets what is sent to it. */
export function pushSocket(state: State, socket: WebSocket) {
  socket.once('message', (frame) => {
    const pushToken = pushTokenIn(String(frame));
    if (!pushToken) return socket.close();
    const listener = { pushToken, send: (message: PushMessage) => socket.send(JSON.stringify(message)) };
    state.pushListeners.add(listener);
    socket.once('close', () => state.pushListeners.delete(listener));
  });
}
