/** The back end's address in the bundles. The simulated phone sends requests for it to the local back end. */
export const API = 'https://api.test';

/** Where the channels client connects to. It makes the host from EXPO_PUBLIC_PUSHER_CLUSTER_KEY. */
export const CHANNELS_HOST = 'wss://ws-played.pusher.com:443';

/**
 * The bundles get these values in place of `.env.local`. A service
 * that is off without its key gets one, so that its code runs.
 */
export const buildValues = {
  EXPO_PUBLIC_BASE_URL: API,
  EXPO_PUBLIC_STRAPI_URL: API,
  EXPO_PUBLIC_ENVIRONMENT: 'Production',
  EXPO_PUBLIC_GOOGLE_CLIENT_ID: 'played',
  EXPO_PUBLIC_APPLE_SERVICE_ID: 'played.service',
  EXPO_PUBLIC_FRESHCHAT_APP_ID: 'played',
  EXPO_PUBLIC_FRESHCHAT_APP_KEY: 'played',
  EXPO_PUBLIC_FRESHCHAT_DOMAIN: 'support.test',
  EXPO_PUBLIC_STRIPE_PUBLIC: 'pk_played',
  EXPO_PUBLIC_PUSHER_APP_ID: 'local',
  EXPO_PUBLIC_PUSHER_CLUSTER_KEY: 'played',
  EXPO_PUBLIC_VOICE_LINE_SOCKET_URL: 'wss://sip.test',
  EXPO_PUBLIC_VOICE_LINE_ACCOUNT: 'sip:doctors@sip.test',
  EXPO_PUBLIC_VOICE_LINE_PASSWORD: 'played',
  EXPO_PUBLIC_SENTRY_DSN: 'https://played@sentry.test/1',
};
