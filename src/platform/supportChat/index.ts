import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import type { SupportChat } from './types';

async function start() {
  const { Freshchat, FreshchatConfig, FreshchatNotificationConfig } =
    await import('react-native-freshchat-sdk');
  const config = new FreshchatConfig(ServiceConfig.FRESHCHAT_APP_ID, ServiceConfig.FRESHCHAT_APP_KEY);
  if (ServiceConfig.FRESHCHAT_DOMAIN) config.domain = ServiceConfig.FRESHCHAT_DOMAIN;
  Freshchat.init(config);
  const notifications = new FreshchatNotificationConfig();
  notifications.priority = FreshchatNotificationConfig.NotificationPriority.PRIORITY_HIGH;
  // From Android 8 on the importance counts, not the priority.
  notifications.importance = FreshchatNotificationConfig.NotificationImportance.HIGH;
  notifications.notificationSoundEnabled = true;
  Freshchat.setNotificationConfig(notifications);
  return Freshchat;
}

let started: ReturnType<typeof start> | undefined;
/** Nothing in a build without the service's keys. */
const service = async () => (ServiceConfig.FRESHCHAT_APP_ID ? (started ??= start()) : undefined);

export const supportChat: SupportChat = {
  setPushRegistrationToken: async (token) => (await service())?.setPushRegistrationToken(token),
  async takePush(data) {
    const freshchat = await service();
    if (!freshchat || !(await new Promise((answer) => freshchat.isFreshchatNotification(data, answer))))
      return false;
    freshchat.handlePushNotification(data);
    return true;
  },
};
