import { hasSupportName } from '@/features/chat/state/channelOfPair';
import { chatOfPush } from '@/features/notifications/rules/chatOfPush';
import { metaIn } from '@/features/notifications/rules/metaIn';
import { allowedPage } from '@/foundation/routes';
import { openLink } from '@/platform/links';
import type { PushData } from '@/platform/push/types';
import { supportChat } from '@/platform/supportChat';
import { openOnTop } from '../openOnTop';
import { navigationRef } from '../navigationRef';

let waiting: PushData | undefined;

export function routeNotificationByType(type?: string, refId?: string) {
  if (type !== 'appointment' && type !== 'encounter') return openOnTop('Notifications');
  if (!refId || !/^\d+$/.test(refId)) return;
  openOnTop('Appointments', {
    screen: 'AppointmentDetails',
    params: { appointmentId: Number(refId) },
  });
}

/** Opens the page and the link that a push names, and says whether there was any to open. */
export function openNotificationMeta(data: PushData, isPatient: boolean) {
  const { pageName, pageLink } = metaIn(data.meta) ?? {};
  const page = allowedPage(pageName, isPatient);
  const isOpen = !!page && openOnTop(...page);
  if (pageLink) openLink(pageLink, { orHttp: true });
  return isOpen || !!pageLink;
}

/** Opens the chat that a push is about, and says whether there is one. The screen decides whether it takes messages. */
export function handleChatNotificationPress(data: PushData, isPatient: boolean) {
  const chat = chatOfPush(data);
  if (!chat) return false;
  const { channelUrl } = chat;
  const isMedicalSupport = hasSupportName(chat.channelName);
  // Only a patient has that route: the agent answers among their conversations.
  if (isMedicalSupport && isPatient)
    openOnTop('MedicalSupport', { channelUrl, isMedicalSupport, prevScreen: 'home' });
  else openOnTop('Conversations', { screen: 'RealTimeChat', params: { channelUrl, isMedicalSupport } });
  return true;
}

/** Leads where the push's own data says, as soon as the signed-in tabs stand. The support chat opens by itself. */
export async function openPush(data: PushData) {
  if (await supportChat.takePush(data, true)) return;
  waiting = data;
  openWaitingPush();
}

/** To be called at every change of the navigation state. A guest's tabs drop what waits. */
export function openWaitingPush() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const tree = root?.routes[root.index]?.name;
  const signedIn = tree === 'Patient-Dashboard' || tree === 'Doctor-Dashboard';
  if (!waiting || !(signedIn || tree === 'NotAuthStack')) return;
  const data = waiting;
  waiting = undefined;
  const isPatient = tree === 'Patient-Dashboard';
  if (!signedIn || handleChatNotificationPress(data, isPatient)) return;
  if (!openNotificationMeta(data, isPatient)) routeNotificationByType(data.type, data.refId);
}
