declare module 'react-native-freshchat-sdk' {
  export class FreshchatConfig {
    constructor(appId: string, appKey: string);
    domain?: string;
  }
  export class FreshchatNotificationConfig {
    static NotificationPriority: { PRIORITY_HIGH: number };
    static NotificationImportance: { HIGH: number };
    priority: number;
    importance: number;
    notificationSoundEnabled: boolean;
  }
  export const Freshchat: {
    init(config: FreshchatConfig): void;
    setNotificationConfig(config: FreshchatNotificationConfig): void;
    setPushRegistrationToken(token: string): void;
    isFreshchatNotification(data: object, answer: (isOurs: boolean | number) => void): void;
    handlePushNotification(data: object): void;
  };
}
