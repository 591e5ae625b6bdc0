export interface BuildValues {
  /** The REST back end, without a closing slash. */
  BASE_URL: string;
  /** The content service that serves banners and offers. */
  STRAPI_URL: string;
  /** Compared exactly with "Production" and "Development"; a stage build is neither. */
  environment: string;
  SENDBIRD_APP_ID: string;
  PUSHER_APP_ID: string;
  PUSHER_CLUSTER_KEY: string;
  STRIPE_PUBLIC: string;
}
