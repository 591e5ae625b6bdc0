import { notifications } from '@/platform/notifications';
import type { PushData } from '@/platform/push/types';
import { supportChat } from '@/platform/supportChat';
import { noticeOf } from './noticeOf';

/** Shows a push that arrived in the background. The notification carries its data, so that a tap is routed by it. */
export async function handleBackgroundMessage(data: PushData) {
  try {
    if (await supportChat.takePush(data)) return;
    const notice = noticeOf(data);
    if (!notice) return;
    const picture = notice.customImage.startsWith('https://') ? notice.customImage : undefined;
    await notifications.show({
      title: data.title || notice.title,
      body: data.message || notice.message,
      picture,
      data,
    });
  } catch {
    console.warn('A notification could not be shown');
  }
}
