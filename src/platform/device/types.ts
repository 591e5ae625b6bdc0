export interface Device {
  /** The system as the server knows it: everything that is not an iPhone counts as Android. */
  os: 'android' | 'ios';
  /** 1 on Android, 2 everywhere else. */
  platformCode: 1 | 2;
  /** The installed version, such as "1.4.2". */
  appVersion: string;
  restartApp(): void;
  hideSplash(): void;
}
