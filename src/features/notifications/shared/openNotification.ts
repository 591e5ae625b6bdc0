import { openAppointmentDetails } from '@/features/appointments/shared/openAppointmentDetails';
import { allowedPage, type Navigation } from '@/foundation/routes';
import { openLink } from '@/platform/links';
import type { NotificationRecord } from '@/records';
import { metaIn } from '../rules/metaIn';

/** Leads to what a notification of the list is about, if that is anything that may be opened. */
export function openNotification(navigation: Pick<Navigation, 'navigate'>, record: NotificationRecord) {
  const meta = metaIn(record.meta);
  const page = meta?.openPage && allowedPage(meta.pageName);
  if (page) navigation.navigate(page);
  if (meta?.openLink) openLink(meta.pageLink);
  if (record.type === 'appointment' && record.refId != null) openAppointmentDetails(navigation, record.refId);
}
