import * as sdk from '@react-native-firebase/messaging';
import { Platform } from 'react-native';
import type { Push, PushData } from './types';

// We load the SDK at once: a push can start the app without a screen, and its handler must be ready by then.
const messaging = () => sdk.getMessaging();
const dataOf = (message: { data?: object }) => (message.data ?? {}) as PushData;

/** The push that launched the app. The SDK hands it out only once. */
const takeLaunchingPush = () =>
  sdk.getInitialNotification(messaging()).catch(() => console.warn('The launching push could not be read'));

export const push: Push = {
  requestPermission: async () => void (await sdk.requestPermission(messaging())),
  getToken: () => sdk.getToken(messaging()),
  getServiceToken: () => (Platform.OS === 'ios' ? sdk.getAPNSToken(messaging()) : sdk.getToken(messaging())),
  async renewToken() {
    await sdk.deleteToken(messaging());
    // We need a new token at once: a guest can write to the support chat too, which pushes its answers.
    await sdk.getToken(messaging());
  },
  onTokenRefresh: (listener) => sdk.onTokenRefresh(messaging(), listener),
  onMessage: (listener) =>
    sdk.onMessage(messaging(), (message) => listener(dataOf(message), message.messageId)),
  onOpened(listener) {
    takeLaunchingPush().then((message) => message && listener(dataOf(message)));
    return sdk.onNotificationOpenedApp(messaging(), (message) => {
      // The SDK also keeps this one as a launching push. We take it away, or the next start would open it again.
      takeLaunchingPush();
      listener(dataOf(message));
    });
  },
  setBackgroundHandler: (handler) =>
    sdk.setBackgroundMessageHandler(messaging(), async (message) => {
      // The system has already shown a push that brings its own notification.
      if (!message.notification) await handler(dataOf(message), message.messageId);
    }),
};
