import { BuildConfig } from './BuildConfig';

/** Addresses and keys of outside services. The local back end plays the two location services. */
export const ServiceConfig = {
  LOCATION_SERVICE_URL: process.env.EXPO_PUBLIC_LOCATION_SERVICE_URL || BuildConfig.BASE_URL,
  COUNTRY_SERVICE_URL: process.env.EXPO_PUBLIC_COUNTRY_SERVICE_URL || BuildConfig.BASE_URL,
  WEBSITE_URL: process.env.EXPO_PUBLIC_WEBSITE_URL || 'https://vireta.example',
  STORE_LINK: process.env.EXPO_PUBLIC_STORE_LINK || 'https://vireta.example/app',
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',
};
