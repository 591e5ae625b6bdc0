import { BuildConfig } from './BuildConfig';

const WEBSITE_URL = process.env.EXPO_PUBLIC_WEBSITE_URL || 'https://vireta.example';

/** Addresses and keys of outside services. The local back end stands in for two location services and Tadawul. */
export const ServiceConfig = {
  LOCATION_SERVICE_URL: process.env.EXPO_PUBLIC_LOCATION_SERVICE_URL || BuildConfig.BASE_URL,
  COUNTRY_SERVICE_URL: process.env.EXPO_PUBLIC_COUNTRY_SERVICE_URL || BuildConfig.BASE_URL,
  WEBSITE_URL,
  PRIVACY_POLICY_URL: `${WEBSITE_URL}/privacy`,
  STORE_LINK: process.env.EXPO_PUBLIC_STORE_LINK || 'https://vireta.example/app',
  HOME_CARE_FORM_LY: process.env.EXPO_PUBLIC_HOME_CARE_FORM_LY || 'https://vireta.example/home-care/ly',
  HOME_CARE_FORM_JO: process.env.EXPO_PUBLIC_HOME_CARE_FORM_JO || 'https://vireta.example/home-care/jo',
  SELF_TEST_FORMS: {
    depression:
      process.env.EXPO_PUBLIC_SELF_TEST_DEPRESSION || 'https://vireta.example/self-tests/depression',
    anxiety: process.env.EXPO_PUBLIC_SELF_TEST_ANXIETY || 'https://vireta.example/self-tests/anxiety',
    autism: process.env.EXPO_PUBLIC_SELF_TEST_AUTISM || 'https://vireta.example/self-tests/autism',
    personalityDisorder:
      process.env.EXPO_PUBLIC_SELF_TEST_PERSONALITY || 'https://vireta.example/self-tests/personality',
    socialAnxiety:
      process.env.EXPO_PUBLIC_SELF_TEST_SOCIAL_ANXIETY || 'https://vireta.example/self-tests/social-anxiety',
    parenting: process.env.EXPO_PUBLIC_SELF_TEST_PARENTING || 'https://vireta.example/self-tests/parenting',
  },
  TADAWUL_URL: process.env.EXPO_PUBLIC_TADAWUL_URL || BuildConfig.BASE_URL,
  ICASH_MAP_URL: process.env.EXPO_PUBLIC_ICASH_MAP_URL || 'https://vireta.example/icash-map',
  OTHER_PAYMENTS_FORM: process.env.EXPO_PUBLIC_OTHER_PAYMENTS_FORM || 'https://vireta.example/other-payments',
  LOCAL_CARD_WEB_URL: process.env.EXPO_PUBLIC_LOCAL_CARD_WEB_URL ?? '',
  SUPPORT_PHONE: process.env.EXPO_PUBLIC_SUPPORT_PHONE || '+218 21 000 0000',
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',
  FRESHCHAT_APP_ID: process.env.EXPO_PUBLIC_FRESHCHAT_APP_ID ?? '',
  FRESHCHAT_APP_KEY: process.env.EXPO_PUBLIC_FRESHCHAT_APP_KEY ?? '',
  FRESHCHAT_DOMAIN: process.env.EXPO_PUBLIC_FRESHCHAT_DOMAIN ?? '',
  VOICE_LINE_SOCKET_URL: process.env.EXPO_PUBLIC_VOICE_LINE_SOCKET_URL ?? '',
  VOICE_LINE_ACCOUNT: process.env.EXPO_PUBLIC_VOICE_LINE_ACCOUNT ?? '',
  VOICE_LINE_PASSWORD: process.env.EXPO_PUBLIC_VOICE_LINE_PASSWORD ?? '',
};
