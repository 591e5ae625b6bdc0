import type { BuildValues } from './types';

/** A phone build brings its own values: see `.env.example`. */
export const BuildConfig: BuildValues = {
  BASE_URL: process.env.EXPO_PUBLIC_BASE_URL ?? '',
  STRAPI_URL: process.env.EXPO_PUBLIC_STRAPI_URL ?? '',
  environment: process.env.EXPO_PUBLIC_ENVIRONMENT ?? '',
  SENDBIRD_APP_ID: process.env.EXPO_PUBLIC_SENDBIRD_APP_ID ?? '',
  PUSHER_APP_ID: process.env.EXPO_PUBLIC_PUSHER_APP_ID ?? '',
  PUSHER_CLUSTER_KEY: process.env.EXPO_PUBLIC_PUSHER_CLUSTER_KEY ?? '',
  STRIPE_PUBLIC: process.env.EXPO_PUBLIC_STRIPE_PUBLIC ?? '',
};
