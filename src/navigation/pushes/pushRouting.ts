import { hasSupportName } from '@/features/chat/state/channelOfPair';
import { chatOfPush } from '@/features/notifications/rules/chatOfPush';
import { metaIn } from '@/features/notifications/rules/metaIn';
import { allowedPage } from '@/foundation/routes';
import { openLink } from '@/platform/links';
import type { PushData } from '@/platform/push/types';
import { supportChat } from '@/platform/supportChat';
import { openOnTop } from '../openOnTop';
import { navigationRef } from '../navigationRef';

/** The push notification that was tapped last, until its page can be opened. */
let tappedPush: PushData | undefined;

export function routeNotificationByType(type?: string, refId?: string) {
  if (type !== 'appointment' && type !== 'encounter') return openOnTop('Notifications');
  if (!refId || !/^\d+$/.test(refId)) return;
  openOnTop('Appointments', {
    screen: 'AppointmentDetails',
    params: { appointmentId: Number(refId) },
  });
}

/** Opens the page and the link that a push names. Returns false if there was neither. */
export function openNotificationMeta(data: PushData, isPatient: boolean) {
  const { pageName, pageLink } = metaIn(data.meta) ?? {};
  const page = allowedPage(pageName, isPatient);
  const isOpen = !!page && openOnTop(...page);
  if (pageLink) openLink(pageLink, { orHttp: true });
  return isOpen || !!pageLink;
}

/** Opens the chat that a push is about, even one that takes no more messages. Returns false if it is about none. */
export function handleChatNotificationPress(data: PushData, isPatient: boolean) {
  const chat = chatOfPush(data);
  if (!chat) return false;
  const { channelUrl } = chat;
  const isMedicalSupport = hasSupportName(chat.channelName);
  // Only patients have the route `MedicalSupport`. The support agent answers from the list of conversations.
  if (isMedicalSupport && isPatient)
    openOnTop('MedicalSupport', { channelUrl, isMedicalSupport, prevScreen: 'home' });
  else openOnTop('Conversations', { screen: 'RealTimeChat', params: { channelUrl, isMedicalSupport } });
  return true;
}

/**
 * Opens what a tapped push is about, as soon as the signed-in user's tabs are there. A push of the support service
 * opens its chat by itself.
 */
export async function openPush(data: PushData) {
  if (await supportChat.takePush(data, true)) return;
  tappedPush = data;
  openWaitingPush();
}

/** `Main` calls this at every change of the navigation state. A guest's tabs open no push: we drop it. */
export function openWaitingPush() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const tree = root?.routes[root.index]?.name;
  const signedIn = tree === 'Patient-Dashboard' || tree === 'Doctor-Dashboard';
  if (!tappedPush || !(signedIn || tree === 'NotAuthStack')) return;
  const data = tappedPush;
  tappedPush = undefined;
  const isPatient = tree === 'Patient-Dashboard';
  if (!signedIn || handleChatNotificationPress(data, isPatient)) return;
  if (!openNotificationMeta(data, isPatient)) routeNotificationByType(data.type, data.refId);
}
