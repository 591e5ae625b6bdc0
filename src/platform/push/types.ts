/** The data of a push notification. It comes from outside: any field may be missing or nonsense. */
export type PushData = Partial<Record<string, string>>;

type Unsubscribe = () => void;

export interface Push {
  requestPermission(): Promise<void>;
  getToken(): Promise<string>;
  /** The token for the chat services. They reach an iPhone through Apple, so there is none before Apple answers. */
  getServiceToken(): Promise<string | null>;
  /** Ends the old token, so that its pushes no longer reach this phone. Rejects if the service has not ended it. */
  renewToken(): Promise<void>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  /** Pushes that arrive while the app is in front. */
  onMessage(listener: (data: PushData, messageId?: string) => void): Unsubscribe;
  /** Taps on a push that the system itself showed, the one that launched the app included. */
  onOpened(listener: (data: PushData) => void): Unsubscribe;
  /** Pushes that arrive while the app is in the background or not running. Set it as the code loads. */
  setBackgroundHandler(handler: (data: PushData, messageId?: string) => Promise<void>): void;
}
