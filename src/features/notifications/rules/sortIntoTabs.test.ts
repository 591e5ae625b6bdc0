import type { NotificationRecord } from '@/records';
import { sortIntoTabs } from './sortIntoTabs';

test.each([
  [{ seen: false, meta: null }, ['unread']],
  [{ seen: false, meta: '' }, ['unread']],
  [{ seen: true, meta: null, refId: 7 }, ['read']],
  [{ seen: false, meta: '{"title":"Hello"}' }, ['system']],
  [{ seen: false, meta: '{}', refId: 7 }, []],
  [{ seen: false, meta: 'no JSON' }, []],
  [{ seen: false, meta: '7' }, []],
  [{ seen: 'false' }, []],
])('the notification %j is listed in the tabs %j', (record, expected) => {
  const tabs = Object.entries(sortIntoTabs([record as NotificationRecord]));
  expect(tabs.flatMap(([tab, records]) => records.map(() => tab))).toEqual(expected);
});
