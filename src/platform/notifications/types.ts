import type { PushData } from '../push/types';

export interface LocalNotification {
  title: string;
  body: string;
  /** An https address. */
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
  /** The press that launched the app included. Gives back the way to stop listening. */
  onPress(listener: (press: NotificationPress) => void): () => void;
}
