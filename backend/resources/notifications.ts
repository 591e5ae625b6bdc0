/*
 * Lists, marks and deletes the notifications of the signed-in account, one at a time or by their
 * read state. They are held on the account itself, so a request can reach only the caller's own.
 * The bulk routes pass over system notifications, whereas the routes for a single one do not.
 */
import type { NotificationRecord } from '@/records';
import { signedIn } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource, type Call } from '../http/resource';
import { found } from '../refusals';
import { notificationView } from '../views/notificationView';

export const notifications = resource({
  'GET /api/notification': 'signed in',
  'PUT /api/notification/update': 'signed in',
  'PUT /api/notification/update/:seen': 'signed in',
  'DELETE /api/notification/status/:seen': 'signed in',
  'DELETE /api/notification/:id': 'signed in',
});

const isTrue = (text?: string) => input.oneOf(['true', 'false'])(text) === 'true';

/**
 * Ids are compared as text, so `07` does not match 7. The result is the stored object, and setting
 * `seen` on it is enough to save the change.
 */
const ownNotification = (c: Call, id?: string) =>
  found(signedIn(c).account.notifications.find((own) => String(own.id) === id));

// `toSorted` works on a copy and leaves the stored order alone. Of two notifications with the same
// time, the one with the higher id comes first.
notifications.get('/api/notification', (c) =>
  c.json<NotificationRecord[]>(
    signedIn(c)
      .account.notifications.toSorted((one, other) => other.createdAt - one.createdAt || other.id - one.id)
      .map((notification) => notificationView(c, notification)),
  ),
);

notifications.put('/api/notification/update', (c) => {
  ownNotification(c, c.req.query('notificationId')).seen = isTrue(c.req.query('seen'));
  return c.json(DONE);
});

notifications.put('/api/notification/update/:seen', (c) => {
  const { account } = signedIn(c);
  const seen = isTrue(c.req.param('seen'));
  for (const notification of account.notifications) if (!notification.system) notification.seen = seen;
  return c.json(DONE);
});

notifications.delete('/api/notification/status/:seen', (c) => {
  const { account } = signedIn(c);
  const seen = isTrue(c.req.param('seen'));
  // With `true` the read ones go and the unread ones stay; with `false` it is the reverse.
  account.notifications = account.notifications.filter((own) => own.system || own.seen !== seen);
  return c.json(DONE);
});

notifications.delete('/api/notification/:id', (c) => {
  const { account } = signedIn(c);
  const deleted = ownNotification(c, c.req.param('id'));
  account.notifications = account.notifications.filter((own) => own !== deleted);
  return c.json(DONE);
});
