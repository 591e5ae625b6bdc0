import { randomUUID } from 'node:crypto';
import type { PushPayload } from '@/records';
import type { Device } from '../native/Device';

const messageOf = (data: PushPayload) => ({ messageId: randomUUID(), data });

export function playFirebaseMessaging(device: Device) {
  /** Both platforms keep the last tapped push until it is asked for, also one that was tapped in a running app. */
  let tapped: object | null = null;
  /** The messaging service. A road can cut it off while the app's own server can be reached. */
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
    /** Taps a push that the system showed by itself. If the app is not running yet, this tap starts it. */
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
