import { File, Paths } from 'expo-file-system';
import type { NotificationRequest, NotificationResponse } from 'expo-notifications';
import { Platform } from 'react-native';
import type { PushData } from '../push/types';
import type { NotificationChannel, Notifications } from './types';

const CHANNELS = {
  sound: { name: 'Important Notifications', sound: 'doorbell.wav' },
  NOTIFICATION_CHANNEL_ID: { name: 'NOTIFICATION_CHANNEL_NAME' },
};

const load = () => import('expo-notifications');

async function loadWithChannel(channel: NotificationChannel) {
  const sdk = await load();
  await sdk.setNotificationChannelAsync(channel, {
    ...CHANNELS[channel],
    importance: sdk.AndroidImportance.HIGH,
  });
  return sdk;
}

/** We send a notification's form as its category, and read it from there when the notification is pressed. */
const formOf = ({ content }: NotificationRequest) => content.categoryIdentifier;

/**
 * The data of a push that the chat services sent to an iPhone through Apple directly. The messaging service never hears
 * of these; its own pushes have a "gcm.message_id".
 */
function handleIosLocalNotification({ trigger }: NotificationRequest) {
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  if (!payload || 'gcm.message_id' in payload) return undefined;
  const { sendbird } = payload;
  return { ...payload, ...(sendbird ? { sendbird: JSON.stringify(sendbird) } : {}) } as PushData;
}

/** How long a picture may take to load. In the background iOS gives the app half a minute for everything. */
const PICTURE_PATIENCE_MS = 10_000;

/**
 * An iPhone takes a picture as a file, which it moves out of the cache. On Android the SDK shows the same picture with
 * every notification: the app's icon, which `app.config.ts` names.
 */
async function attachmentsOf(picture?: string) {
  if (!picture || Platform.OS !== 'ios') return undefined;
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), PICTURE_PATIENCE_MS);
  try {
    const options = { idempotent: true, signal: patience.signal };
    const { uri } = await File.downloadFileAsync(picture, Paths.cache, options);
    return [{ identifier: 'picture', url: uri, type: null }];
  } catch {
    console.warn('A notification is shown without its picture');
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

export const notifications: Notifications = {
  async requestPermission() {
    // Android also needs this channel for the pushes that it shows itself: `firebase.json` names it.
    const { granted } = await (await loadWithChannel('sound')).requestPermissionsAsync();
    if (!granted) console.warn('User declined permissions');
  },

  async show({ form, channel, id, title, subtitle, body, picture, data }) {
    const sdk = await loadWithChannel(channel);
    if (form === 'generic') {
      await sdk.setNotificationCategoryAsync(form, [
        { identifier: 'open', buttonTitle: 'Open' },
        { identifier: 'close', buttonTitle: 'Close', options: { opensAppToForeground: false } },
      ]);
    } else {
      // Without a handler the system shows nothing while the app is in front.
      sdk.setNotificationHandler({
        async handleNotification({ request }) {
          const shows = formOf(request) === 'chat';
          return {
            shouldShowBanner: shows,
            shouldShowList: shows,
            shouldPlaySound: shows,
            shouldSetBadge: shows,
          };
        },
      });
    }
    await sdk.scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        subtitle,
        body,
        data,
        sound: 'default',
        priority: 'high',
        categoryIdentifier: form,
        interruptionLevel: form === 'chat' ? 'critical' : undefined,
        attachments: await attachmentsOf(picture),
      },
      trigger: { channelId: channel },
    });
  },

  cancel(id) {
    load()
      .then((sdk) => sdk.dismissNotificationAsync(id))
      .catch(() => console.warn('A notification was not removed'));
  },

  cancelAll() {
    load()
      .then((sdk) => sdk.dismissAllNotificationsAsync())
      .catch(() => console.warn('The notifications were not removed'));
  },

  onPress(listener) {
    const listening = load().then((sdk) => {
      function take({ actionIdentifier, notification: { request } }: NotificationResponse) {
        sdk.clearLastNotificationResponse();
        const isOurs = formOf(request) === 'generic' || formOf(request) === 'chat';
        const data = isOurs ? (request.content.data as PushData) : handleIosLocalNotification(request);
        if (data)
          listener({ id: request.identifier, action: actionIdentifier === 'close' ? 'close' : 'open', data });
      }
      const launching = sdk.getLastNotificationResponse();
      if (launching) take(launching);
      return sdk.addNotificationResponseReceivedListener(take);
    });
    return () => void listening.then((subscription) => subscription.remove());
  },

  onDirectPush(listener) {
    const listening = load().then((sdk) =>
      sdk.addNotificationReceivedListener(({ request }) => {
        const data = handleIosLocalNotification(request);
        if (data) listener(data);
      }),
    );
    return () => void listening.then((subscription) => subscription.remove());
  },
};
