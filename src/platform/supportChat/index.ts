import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import type { SupportChat } from './types';

const { FRESHCHAT_APP_ID, FRESHCHAT_APP_KEY, FRESHCHAT_DOMAIN } = ServiceConfig;
// The domain is needed too: if we give none, an iPhone doesn't use the service's usual one either.
const hasKeys = !!(FRESHCHAT_APP_ID && FRESHCHAT_APP_KEY && FRESHCHAT_DOMAIN);

const SupportChatConfig = {
  domain: FRESHCHAT_DOMAIN,
  cameraCaptureEnabled: false,
  gallerySelectionEnabled: true,
  responseExpectationEnabled: true,
  showNotificationBanner: true,
  notificationSoundEnabled: true,
  themeName: 'CustomTheme.plist',
};

async function start() {
  const sdk = await import('react-native-freshchat-sdk');
  const { Freshchat, FreshchatConfig, FreshchatNotificationConfig } = sdk;
  const config = new FreshchatConfig(FRESHCHAT_APP_ID, FRESHCHAT_APP_KEY);
  Freshchat.init(Object.assign(config, SupportChatConfig));
  const notifications = new FreshchatNotificationConfig();
  notifications.priority = FreshchatNotificationConfig.NotificationPriority.PRIORITY_HIGH;
  // From Android 8 on the importance counts, not the priority.
  notifications.importance = FreshchatNotificationConfig.NotificationImportance.HIGH;
  notifications.notificationSoundEnabled = true;
  Freshchat.setNotificationConfig(notifications);
  return sdk;
}

let started: ReturnType<typeof start> | undefined;
let pushToken: string | undefined;

/** The SDK, started at its first use. In a build without the service's keys there is none. */
const service = async () => (hasKeys ? (started ??= start()) : undefined);

async function neededService() {
  const sdk = await service();
  if (!sdk) throw new Error('This build has no keys of the support service');
  return sdk;
}

export const supportChat: SupportChat = {
  async setPushRegistrationToken(token) {
    pushToken = token;
    (await service())?.Freshchat.setPushRegistrationToken(token);
  },

  async takePush(data, isTapped) {
    const freshchat = (await service())?.Freshchat;
    if (!freshchat || !(await new Promise((answer) => freshchat.isFreshchatNotification(data, answer))))
      return false;
    // An iPhone opens the chat only if the app was not in front. Unless we say so, the SDK believes that it was.
    freshchat.handlePushNotification(isTapped ? { ...data, isActive: false } : data);
    return true;
  },

  async setUser(user) {
    const { Freshchat, FreshchatUser } = await neededService();
    Freshchat.setUser(Object.assign(new FreshchatUser(), user), () =>
      console.warn('The support user was not set'),
    );
    // A reset may have taken the token away with the last user.
    if (pushToken) Freshchat.setPushRegistrationToken(pushToken);
  },

  resetUser: async () => (await service())?.Freshchat.resetUser(),

  async showFAQs(options) {
    const { Freshchat, FaqOptions } = await neededService();
    Freshchat.showFAQs(
      Object.assign(new FaqOptions(), options, { filterType: FaqOptions.FilterType.CATEGORY }),
    );
  },

  async showConversations(options) {
    const { Freshchat, ConversationOptions } = await neededService();
    Freshchat.showConversations(Object.assign(new ConversationOptions(), options));
  },
};
