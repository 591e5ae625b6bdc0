import type { NotificationRecord } from '@/records';
import { metaIn } from './metaIn';

export type NotificationTab = 'unread' | 'read' | 'system';

/** The notifications of each tab, in the server's order. A record that fits no tab is left out. */
export const sortIntoTabs = (
  records: NotificationRecord[],
): Record<NotificationTab, NotificationRecord[]> => ({
  unread: records.filter(({ meta, seen }) => !meta && seen === false),
  read: records.filter(({ meta, seen }) => !meta && seen === true),
  system: records.filter(({ meta, refId }) => refId == null && metaIn(meta)),
});
