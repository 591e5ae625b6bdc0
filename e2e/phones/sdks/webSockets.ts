import type { Device } from '../native/Device';

/** Hears each text that the app sends, and may answer it. */
type SocketServer = (text: string, answer: (text: string) => void) => void;

export function playWebSockets(device: Device) {
  /** By address. At any other the app waits for ever. */
  const servers = new Map<string, SocketServer>();
  const open = new Map<number, SocketServer>();

  return {
    servers,
    answers: {
      WebSocketModule: {
        connect(url: string, _protocols: unknown, _options: unknown, id: number) {
          const server = servers.get(url);
          if (!server) return;
          open.set(id, server);
          device.emit('websocketOpen', { id, protocol: '' });
        },
        send: (text: string, id: number) =>
          open.get(id)?.(text, (data) => device.emit('websocketMessage', { id, type: 'text', data })),
        close(code: number, reason: string, id: number) {
          if (open.delete(id)) device.emit('websocketClosed', { id, code, reason });
        },
      },
    },
  };
}
