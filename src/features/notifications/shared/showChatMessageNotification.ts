import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { notifications } from '@/platform/notifications';
import type { NotificationChannel } from '@/platform/notifications/types';
import type { PushData } from '@/platform/push/types';
import { chatOfPush } from '../rules/chatOfPush';

// We do not take these words from `t`: a push message can wake the app before any language has been applied.
const WORDS = {
  en: { title: 'You have a new message', unread: 'unread' },
  ar: { title: 'لديك رسالة جديدة', unread: 'عدد الرسائل الغير مقروء:' },
};

/** Shows a notification of a chat message. One that is delivered twice is shown once, by its `messageId`. */
export async function showChatMessageNotification(
  channel: NotificationChannel,
  data: PushData,
  messageId?: string,
) {
  const chat = chatOfPush(data);
  if (!chat) return;
  const { channelUrl, channelName, unreadCount } = chat;
  try {
    const language = await deviceStorage.get('lang').catch(() => null);
    const { title, unread } = WORDS[language === 'ar' ? 'ar' : 'en'];
    await notifications.show({
      form: 'chat',
      id: messageId,
      channel,
      title,
      subtitle: unreadCount ? `${unreadCount} ${unread}` : undefined,
      body: data.message ?? '',
      data: { channelUrl, channelName, sendbird: 'true' },
    });
  } catch {
    console.warn('A chat notification could not be shown');
  }
}
