/*
 * Adds WebSocket endpoints to an existing HTTP server. An upgrade request is matched by its path
 * and checked by its headers; after the handshake, the handler for that path takes over the
 * socket, with the state that all handlers share.
 */
import type { IncomingMessage, Server } from 'node:http';
import { WebSocketServer, type WebSocket } from 'ws';
import { isLocal } from './http/isLocal';
import { CHANNELS_KEY } from './model/roomSignature';
import type { State } from './model/State';
import { callSocket } from './standIns/callSocket';
import { channelsSocket } from './standIns/channelsSocket';
import { chatSocket } from './standIns/chatSocket';
import { pushSocket } from './standIns/pushSocket';

const SOCKETS = new Map<string, (state: State, socket: WebSocket, request: IncomingMessage) => void>([
  ['/dev/call', callSocket],
  ['/dev/chat', chatSocket],
  ['/dev/push', pushSocket],
  [`/app/${CHANNELS_KEY}`, channelsSocket],
]);

/** Returns a function that ends all open sockets, since closing the server does not. */
export function serveSockets(server: Server, state: State) {
  // With noServer the library does not listen by itself, so the listener below decides which
  // requests get a handshake. A message over 65,536 bytes ends its connection.
  const sockets = new WebSocketServer({ noServer: true, maxPayload: 64 * 1024 });
  server.on('upgrade', (request, connection, head) => {
    // The query is cut off first, so '/dev/call?a=1' still finds '/dev/call'.
    const serve = SOCKETS.get(request.url?.split('?')[0] ?? '');
    if (!serve || !isLocal(request.headers)) return connection.destroy();
    sockets.handleUpgrade(request, connection, head, (socket) => {
      // Without a listener, one broken frame would end the process.
      socket.on('error', () => socket.terminate());
      serve(state, socket, request);
    });
  });
  return () => sockets.clients.forEach((socket) => socket.terminate());
}
