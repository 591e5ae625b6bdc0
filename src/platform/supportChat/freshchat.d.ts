/**
 * Describes to the compiler the part of the chat SDK that `supportChat` uses. User and options
 * classes declare no fields because callers fill them with `Object.assign`, so a misspelt field
 * name there goes unnoticed.
 */
declare module 'react-native-freshchat-sdk' {
  export class FreshchatConfig {
    constructor(appId: string, appKey: string);
  }
  export class FreshchatUser {}
  export class ConversationOptions {}
  export class FaqOptions {
    static FilterType: { CATEGORY: string };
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
    setUser(user: FreshchatUser, onFailure: () => void): void;
    resetUser(): void;
    showFAQs(options: FaqOptions): void;
    showConversations(options: ConversationOptions): void;
    setPushRegistrationToken(token: string): void;
    /**
     * The answer comes through a callback and may be a number, so test whether it is truthy, not
     * whether it equals `true`.
     */
    isFreshchatNotification(data: object, answer: (isOurs: boolean | number) => void): void;
    handlePushNotification(data: object): void;
  };
}
