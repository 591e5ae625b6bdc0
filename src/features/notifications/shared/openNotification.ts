import { openAppointmentDetails } from '@/features/appointments/shared/openAppointmentDetails';
import { allowedPage, type Navigation, type PageOpener } from '@/foundation/routes';
import { openLink } from '@/platform/links';
import type { NotificationRecord } from '@/records';
import { metaIn } from '../rules/metaIn';

/** Opens what a notification in the list is about: a page that this role may see, a link, or an appointment. */
export function openNotification(
  navigation: Pick<Navigation, 'navigate'>,
  record: NotificationRecord,
  isPatient: boolean,
) {
  const opener: PageOpener = navigation;
  const meta = metaIn(record.meta);
  const page = meta?.openPage && allowedPage(meta.pageName, isPatient);
  if (page) opener.navigate(...page);
  if (meta?.openLink) openLink(meta.pageLink, { orHttp: true });
  if (record.type === 'appointment' && record.refId != null) openAppointmentDetails(navigation, record.refId);
}
