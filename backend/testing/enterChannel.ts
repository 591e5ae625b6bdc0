/*
 * Connects a `pusher-js` client to a port of this machine and subscribes it to one channel. For a
 * channel that needs authorization, the library calls `customHandler` with its socket id, and
 * `entered` settles on the library's own success or error event.
 */
import Client, { type ChannelAuthorizationCallback } from 'pusher-js';

type Admission = Parameters<ChannelAuthorizationCallback>[1];

/** Enters an instant room as the app does, through the channels service's own client. `admit` asks the back end. */
export function enterChannel(
  port: number | string,
  name: string,
  admit: (socketId: string) => Promise<Admission>,
) {
  const client = new Client('local', {
    cluster: 'mt1',
    wsHost: '127.0.0.1',
    wsPort: Number(port),
    forceTLS: false,
    enabledTransports: ['ws'],
    channelAuthorization: {
      transport: 'ajax',
      endpoint: '',
      // The library expects a callback and no promise, so a rejection of `admit` is passed on as
      // well. Otherwise `entered` would stay pending.
      customHandler: ({ socketId }, take) =>
        void admit(socketId).then(
          (admission) => take(null, admission),
          (refusal: Error) => take(refusal, null),
        ),
    },
  });
  const channel = client.subscribe(name);
  const entered = new Promise((resolve, reject) => {
    channel.bind('pusher:subscription_succeeded', resolve);
    channel.bind('pusher:subscription_error', reject);
  });
  return { client, channel, entered };
}
