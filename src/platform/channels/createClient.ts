import Client, { type ChannelAuthorizationHandler } from 'pusher-js';
import { AppConfig } from '@/foundation/config/AppConfig';
import { serviceHost } from './serviceHost';

/** On phones the library exports its constructor as a member, though its types say otherwise. */
const Constructor = (Client as unknown as { Pusher?: typeof Client }).Pusher ?? Client;

/** No other file loads the library. */
export const createClient = (authorise: ChannelAuthorizationHandler) =>
  new Constructor(AppConfig.PUSHER_APP_ID, {
    cluster: AppConfig.PUSHER_CLUSTER_KEY,
    ...serviceHost,
    // The other transports would load scripts from the service's own site.
    enabledTransports: ['ws', 'wss'],
    // A dead connection is noticed within 40 seconds: somebody is waiting to be called.
    activityTimeout: 30_000,
    pongTimeout: 10_000,
    channelAuthorization: { customHandler: authorise },
  });
