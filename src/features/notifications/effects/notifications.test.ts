import { sessionToken } from '@/foundation/storage/sessionToken';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { markReadAndRefetch } from '../fixedNames/operations';
import { changeAllNotifications, changeNotification, notificationList } from '../state/notifications';

const { request: one } = changeNotification;
const { request: all } = changeAllNotifications;

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
});

test.each([
  [one({ id: 7, status: 'read' }), ['PUT update?notificationId=7&seen=true']],
  [one({ id: '7', status: 'unread' }), ['PUT update?notificationId=7&seen=false']],
  [one({ id: 'status/true', status: 'delete' }), ['DELETE status%2Ftrue']],
  [all({ status: 'markAllAsRead' }), ['PUT update/true', 'GET ']],
  [all({ status: 'markAllAsUnRead' }), ['PUT update/false', 'GET ']],
  [all({ status: 'deleteAllRead' }), ['DELETE status/true', 'GET ']],
  [all({ status: 'deleteAllUnRead' }), ['DELETE status/false', 'GET ']],
  [markReadAndRefetch.request({ id: 7 }), ['PUT update?notificationId=7&seen=true', 'GET ']],
])('%j is sent as the server wants it', async (action, expected) => {
  const requests = fakeServer(() => json([]));
  createStore().dispatch(action);
  await settle();
  expect(
    requests.map(({ method = 'GET', url }) => `${method} ${url.split('/api/notification/')[1]}`),
  ).toEqual(expected);
});

test('a refused change leaves the list as it was', async () => {
  fakeServer((_, { method }) =>
    method === 'PUT' ? json({ error: 'not_found' }, 404) : json([{ id: 7 }, null]),
  );
  const store = createStore();
  for (const action of [notificationList.request(), all({ status: 'markAllAsRead' })]) {
    store.dispatch(action);
    await settle();
  }
  expect(store.getState().AllNotificationReducer).toMatchObject({
    allNotifications: [{ id: 7 }],
    allNotificationsProgress: { status: 'answered' },
  });
});
