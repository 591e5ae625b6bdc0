import { randomUUID } from 'node:crypto';
import type { PushPayload } from '@/records';
import type { Device } from '../native/Device';

const messageOf = (data: PushPayload) => ({ messageId: randomUUID(), data });

export function playFirebaseMessaging(device: Device) {
  /** Both platforms hold the last tapped notification until the app asks for it, even a running app. */
  let tapped: object | null = null;
  /** The messaging service. A test can cut it off while the app's own server can be reached. */
  const service = { isReachable: true, tokensEnded: 0 };

  return {
    service,
    arriveInFront: (data: PushPayload) => device.emit('rnfb_messaging_message_received', messageOf(data)),
    arriveInBackground(data: PushPayload) {
      if (device.os === 'ios') device.emit('rnfb_messaging_message_received_background', messageOf(data));
      else
        device.callables
          .get('AppRegistry')?.()
          .startHeadlessTask?.(1, 'ReactNativeFirebaseMessagingHeadlessTask', messageOf(data));
    },
    /** Taps a notification that the system showed. An app that is not running finds it at its next start. */
    tap(data: PushPayload) {
      tapped = messageOf(data);
      device.emit('rnfb_messaging_notification_opened', tapped);
    },
    answers: {
      NativeRNFBTurboMessaging: {
        isAutoInitEnabled: true,
        isRegisteredForRemoteNotifications: true,
        requestPermission: () => 1,
        getToken: () => 'played-push-token',
        async deleteToken() {
          if (!service.isReachable) throw new Error('SERVICE_NOT_AVAILABLE');
          service.tokensEnded += 1;
        },
        getAPNSToken: () => 'played-apple-token',
        getInitialNotification() {
          const message = tapped;
          tapped = null;
          return message;
        },
      },
    },
  };
}
