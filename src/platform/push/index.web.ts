/*
 * Receives pushes in a browser through a WebSocket. `onMessage` opens the socket, introduces this
 * browser with the stored token, and connects again after a loss until the caller unsubscribes.
 * `renewToken` stores a new token and reconnects through `rejoin`, because the token is sent only
 * when a socket opens.
 */
import { BuildConfig } from '@/foundation/config/BuildConfig';
import type { PushMessage, PushSocketHello } from '@/records';
import { phoneStorage } from '../browser/phoneStorage.web';
import type { Push } from './types';

const RECONNECT_MS = 3000;
const system = phoneStorage('system');
/** Connects to the push service again, with the present token. */
let rejoin = () => {};
let backgroundHandler: Parameters<Push['setBackgroundHandler']>[0] | undefined;

function pushToken() {
  const token = system.get('pushToken') ?? crypto.randomUUID();
  system.set('pushToken', token);
  return token;
}

/** The local back end's push socket. A hidden window counts as an app in the background. */
export const push: Push = {
  requestPermission: async () => {},
  getToken: async () => pushToken(),
  getServiceToken: async () => null,
  async renewToken() {
    system.set('pushToken', crypto.randomUUID());
    rejoin();
  },
  onTokenRefresh: () => () => {},
  onOpened: () => () => {},
  setBackgroundHandler: (handler) => (backgroundHandler = handler),
  onMessage(listener) {
    let socket: WebSocket;
    let retry: number | undefined;
    const connect = () => {
      socket = new WebSocket(`${BuildConfig.BASE_URL.replace(/^http/, 'ws')}/dev/push`);
      socket.onopen = () => socket.send(JSON.stringify({ pushToken: pushToken() } satisfies PushSocketHello));
      socket.onmessage = (event) => {
        const { data, messageId } = JSON.parse(event.data) as PushMessage;
        // The window's state is looked up for each message. A hidden window without a background
        // handler drops the push.
        (document.hidden ? backgroundHandler : listener)?.({ ...data }, messageId);
      };
      socket.onclose = () => (retry = window.setTimeout(connect, RECONNECT_MS));
    };
    function leave() {
      clearTimeout(retry);
      // Closing on purpose would otherwise start the retry, and the socket would be back 3000 ms
      // later.
      socket.onclose = null;
      socket.close();
    }
    rejoin = () => {
      leave();
      connect();
    };
    connect();
    return leave;
  },
};
