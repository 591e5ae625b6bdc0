import type { NotificationResponse } from 'expo-notifications';
import type { PushData } from '../push/types';
import type { Notifications } from './types';

const CHANNEL = 'sound';
const CATEGORY = 'generic';

const load = () => import('expo-notifications');

/** Android also needs the channel for the pushes that it shows itself: `firebase.json` names it. */
async function loadWithChannel() {
  const sdk = await load();
  await sdk.setNotificationChannelAsync(CHANNEL, {
    name: 'Important Notifications',
    importance: sdk.AndroidImportance.HIGH,
    sound: 'doorbell.wav',
  });
  return sdk;
}

export const notifications: Notifications = {
  async requestPermission() {
    const { granted } = await (await loadWithChannel()).requestPermissionsAsync();
    if (!granted) console.warn('User declined permissions');
  },

  async show({ title, body, data }) {
    const sdk = await loadWithChannel();
    await sdk.setNotificationCategoryAsync(CATEGORY, [
      { identifier: 'open', buttonTitle: 'Open' },
      { identifier: 'close', buttonTitle: 'Close', options: { opensAppToForeground: false } },
    ]);
    await sdk.scheduleNotificationAsync({
      content: { title, body, data, sound: 'default', priority: 'high', categoryIdentifier: CATEGORY },
      trigger: { channelId: CHANNEL },
    });
  },

  cancel(id) {
    load()
      .then((sdk) => sdk.dismissNotificationAsync(id))
      .catch(() => console.warn('A notification was not removed'));
  },

  onPress(listener) {
    const listening = load().then((sdk) => {
      function take({ actionIdentifier, notification: { request } }: NotificationResponse) {
        sdk.clearLastNotificationResponse();
        // Pushes that the system showed itself are reported by the messaging service.
        if (request.content.categoryIdentifier !== CATEGORY) return;
        listener({
          id: request.identifier,
          action: actionIdentifier === 'close' ? 'close' : 'open',
          data: request.content.data as PushData,
        });
      }
      const launching = sdk.getLastNotificationResponse();
      if (launching) take(launching);
      return sdk.addNotificationResponseReceivedListener(take);
    });
    return () => void listening.then((subscription) => subscription.remove());
  },
};
