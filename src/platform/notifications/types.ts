import type { PushData } from '../push/types';

/** Android's channels: one rings the doorbell, the other is for chat messages while the app is in front. */
export type NotificationChannel = 'sound' | 'NOTIFICATION_CHANNEL_ID';

interface LocalNotification {
  /** A generic one has the buttons "Open" and "Close". A chat's has none, and shows also while the app is in front. */
  form: 'generic' | 'chat';
  channel: NotificationChannel;
  /** It replaces the one that has this id. */
  id?: string;
  title: string;
  subtitle?: string;
  body: string;
  /** An https address. Android shows the app's icon in its place. */
  picture?: string;
  /** Comes back with a press. */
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
  /** Also those that the system showed itself. */
  cancelAll(): void;
  /** The press that launched the app included. Gives back the way to stop listening. */
  onPress(listener: (press: NotificationPress) => void): () => void;
  /** Pushes that come from Apple itself while the app is in front. The messaging service hears of no other than its own. */
  onDirectPush(listener: (data: PushData) => void): () => void;
}
