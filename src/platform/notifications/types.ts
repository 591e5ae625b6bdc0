import type { PushData } from '../push/types';

/** Android's channels: one has a doorbell as its sound, the other is for chat messages while the app is in front. */
export type NotificationChannel = 'sound' | 'NOTIFICATION_CHANNEL_ID';

interface LocalNotification {
  /** Generic notifications have the buttons "Open" and "Close". A chat's have none, and also show over the open app. */
  form: 'generic' | 'chat';
  channel: NotificationChannel;
  /** A new notification replaces the one that has the same id. */
  id?: string;
  title: string;
  subtitle?: string;
  body: string;
  /** An https address. Android shows the app's icon in its place. */
  picture?: string;
  /** The listener gets this when the notification is pressed. */
  data: PushData;
}

export interface NotificationPress {
  id: string;
  /** A press on the body counts as "open". */
  action: 'open' | 'close';
  data: PushData;
}

export interface Notifications {
  /** Never throws for a refusal. */
  requestPermission(): Promise<void>;
  show(notification: LocalNotification): Promise<void>;
  cancel(id: string): void;
  /** Removes all notifications, also those that the system has shown by itself. */
  cancelAll(): void;
  /** Hears every press, also the one that launched the app. Returns the function that stops listening. */
  onPress(listener: (press: NotificationPress) => void): () => void;
  /** Hears the pushes that come from Apple directly while the app is in front. `platform/push` doesn't get these. */
  onDirectPush(listener: (data: PushData) => void): () => void;
}
