import { AppConfig } from './AppConfig';

export const SocialConfig = {
  /** The web client's id, whatever the name says: Google wants that one on both kinds of phone. */
  GOOGLE_ANDROID_CLIENT_ID: AppConfig.GOOGLE_CLIENT_ID,
  GOOGLE_IOS_CLIENT_ID: '',
  FB_APP_ID: AppConfig.FACEBOOK_APP_ID,
};
