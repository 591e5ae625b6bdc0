import type { BuildValues } from './types';

// `npm start` serves the page apart from the back end; the built page comes from the back end itself.
const localBackend = (__DEV__ && process.env.EXPO_PUBLIC_LOCAL_BACKEND) || window.location.origin;

export const BuildConfig: BuildValues = {
  BASE_URL: localBackend,
  STRAPI_URL: localBackend,
  environment: 'Development',
  SENDBIRD_APP_ID: 'local',
  PUSHER_APP_ID: 'local',
  PUSHER_CLUSTER_KEY: 'mt1',
  STRIPE_PUBLIC: 'local',
};
