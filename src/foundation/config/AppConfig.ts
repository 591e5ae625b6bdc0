import { BuildConfig } from './BuildConfig';
import { ServiceConfig } from './ServiceConfig';

export const AppConfig = {
  PUSHER_APP_ID: BuildConfig.PUSHER_APP_ID,
  PUSHER_CLUSTER_KEY: BuildConfig.PUSHER_CLUSTER_KEY,
  STRIPE_PUBLIC: BuildConfig.STRIPE_PUBLIC,
  GOOGLE_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID ?? '',
  GOOGLE_MAP_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_MAP_CLIENT_ID ?? '',
  FACEBOOK_APP_ID: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '',
  FIREBASE_API_KEY: process.env.EXPO_PUBLIC_FIREBASE_API_KEY ?? '',
  FIREBASE_AUTH_DOMAIN: process.env.EXPO_PUBLIC_FIREBASE_AUTH_DOMAIN ?? '',
  FIREBASE_DATABASE_URL: process.env.EXPO_PUBLIC_FIREBASE_DATABASE_URL ?? '',
  FIREBASE_PROJECT_ID: 'vireta-app',
  FIREBASE_STORAGE_BUCKET: process.env.EXPO_PUBLIC_FIREBASE_STORAGE_BUCKET ?? '',
  FIREBASE_MESSAGINGSENDER_ID: process.env.EXPO_PUBLIC_FIREBASE_MESSAGINGSENDER_ID ?? '',
  FIREBASE_APP_ID: process.env.EXPO_PUBLIC_FIREBASE_APP_ID ?? '',
  /** For Android, where Apple's sign-in is a web page and wants a service's id. An iPhone goes by the app itself. */
  APPLE_CLIENT_ID: process.env.EXPO_PUBLIC_APPLE_SERVICE_ID || 'com.ostrana.vireta.app',
  APPLE_REDIRECT_URI: `${ServiceConfig.WEBSITE_URL}/landing`,
  GOOGLE_ANALYTICS_ID: process.env.EXPO_PUBLIC_GOOGLE_ANALYTICS_ID,
};
