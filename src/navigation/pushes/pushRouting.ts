import { parseJson } from '@/foundation/format/parseJson';
import { allowedPage } from '@/foundation/routes';
import { openLink } from '@/platform/links';
import type { PushData } from '@/platform/push/types';
import type { NotificationMeta } from '@/records';
import { navigateFromRoot } from '../navigateFromRoot';
import { navigationRef } from '../navigationRef';

let waiting: PushData | undefined;

export function routeNotificationByType(type?: string, refId?: string) {
  if (type !== 'appointment' && type !== 'encounter') return navigateFromRoot('Notifications');
  if (!refId || !/^\d+$/.test(refId)) return;
  navigateFromRoot('Appointments', {
    screen: 'AppointmentDetails',
    params: { appointmentId: Number(refId) },
  });
}

/** Opens the page and the link that a push names, and says whether it named one. */
export function openNotificationMeta(data: PushData) {
  const { pageName, pageLink } = parseJson<Partial<NotificationMeta>>(data.meta) ?? {};
  const page = allowedPage(pageName);
  if (page) navigateFromRoot(page);
  if (pageLink) openLink(pageLink);
  return !!(page || pageLink);
}

/** Leads where the push's own data says, as soon as the signed-in tabs stand. */
export function openPush(data: PushData) {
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
  if (signedIn && !openNotificationMeta(data)) routeNotificationByType(data.type, data.refId);
}
