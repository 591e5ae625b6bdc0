import { once } from 'node:events';
import { CHANNELS_HOST } from '../build/buildValues';
import type { Device } from '../native/Device';

/** A server that a test imitates. It gets each text that the app sends, and may answer it. */
type SocketServer = (text: string, answer: (text: string) => void) => void;

interface Line {
  send(text: string): void;
  close(code: number, reason: string): void;
}

export function playWebSockets(device: Device) {
  /**
   * The servers that a test imitates, by address. The local back end does so for
   * the channels service. At any other address the app waits for ever.
   */
  const servers = new Map<string, SocketServer>();
  const open = new Map<number, Line>();
  const hear = (id: number, data: string) => device.emit('websocketMessage', { id, type: 'text', data });
  const end = (id: number, code: number, reason = '') =>
    open.delete(id) && device.emit('websocketClosed', { id, code, reason });

  function lead(path: string, id: number) {
    const socket = device.openSocket(path);
    open.set(id, { send: (text) => socket.send(text), close: () => socket.close() });
    socket.on('open', () => device.emit('websocketOpen', { id, protocol: '' }));
    socket.on('message', (data) => hear(id, String(data)));
    socket.on('error', () => {});
    socket.on('close', (code) => end(id, code));
    device.clock.holdFor(once(socket, 'open')).catch(() => {});
  }

  return {
    servers,
    /** Cuts every open socket, as a lost network would. The app is free to connect again. */
    cut: () => open.forEach((line) => line.close(1006, 'cut')),
    answers: {
      WebSocketModule: {
        connect(url: string, _protocols: unknown, _options: unknown, id: number) {
          if (url.startsWith(CHANNELS_HOST)) return lead(url.slice(CHANNELS_HOST.length), id);
          const server = servers.get(url);
          if (!server) return;
          open.set(id, {
            send: (text) => server(text, (data) => hear(id, data)),
            close: (code, reason) => end(id, code, reason),
          });
          device.emit('websocketOpen', { id, protocol: '' });
        },
        send: (text: string, id: number) => open.get(id)?.send(text),
        close: (code: number, reason: string, id: number) => open.get(id)?.close(code, reason),
      },
    },
  };
}
