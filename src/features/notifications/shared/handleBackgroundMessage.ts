import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { notifications } from '@/platform/notifications';
import type { PushData } from '@/platform/push/types';
import { supportChat } from '@/platform/supportChat';
import { chatOfPush } from '../rules/chatOfPush';
import { noticeOf } from '../rules/noticeOf';
import { showChatMessageNotification } from './showChatMessageNotification';

/** Shows a push that arrived in the background. The notification carries its data, so that a tap is routed by it. */
export async function handleBackgroundMessage(data: PushData, messageId?: string) {
  try {
    if (await supportChat.takePush(data)) return;
    // After an offline sign-out the server still sends the last user's pushes. Nobody else may read them.
    if (!(await deviceStorage.get('accountInfo'))) return;
    const notice = noticeOf(data);
    const picture = notice?.customImage.startsWith('https://') ? notice.customImage : undefined;
    // We show this even if the chat was left open, since in the background nobody is looking at it.
    if (!picture && chatOfPush(data)) return await showChatMessageNotification('sound', data, messageId);
    if (!notice) return;
    await notifications.show({
      form: 'generic',
      channel: 'sound',
      title: data.title || notice.title,
      body: data.message || notice.message,
      picture,
      data,
    });
  } catch {
    console.warn('A notification could not be shown');
  }
}
