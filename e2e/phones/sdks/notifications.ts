import type { Device } from '../native/Device';

interface Shown {
  identifier: string;
  content: { title?: string; body?: string; attachments?: { url: string }[] };
  trigger?: object;
}

/** A notification that came straight from Apple, not through the messaging service. */
export const fromApple = (payload: object): Shown => ({
  identifier: 'push',
  content: {},
  trigger: { type: 'push', payload: { aps: { alert: 'Hello' }, ...payload } },
});

export function playNotifications(device: Device) {
  const tray: Shown[] = [];
  return {
    tray,
    arriveInFront: (request: Shown) =>
      device.emitFromExpo('ExpoNotificationsEmitter', 'onDidReceiveNotification', { request }),
    /** Presses a notification. `actionIdentifier` names one of its buttons, or says that it was tapped itself. */
    press: (request: Shown, actionIdentifier: string) =>
      device.emitFromExpo('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', {
        actionIdentifier,
        notification: { request },
      }),
    answers: {
      ExpoNotificationPermissionsModule: { requestPermissionsAsync: () => ({ granted: true }) },
      ExpoNotificationScheduler: {
        scheduleNotificationAsync(identifier: string, content: Shown['content']) {
          tray.push({ identifier, content });
          return identifier;
        },
      },
      ExpoNotificationPresenter: {
        dismissNotificationAsync(dismissed: string) {
          tray.splice(0, tray.length, ...tray.filter(({ identifier }) => identifier !== dismissed));
        },
      },
    },
  };
}
