import { push } from '@/platform/push';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { deviceStorage } from '../storage/deviceStorage';
import { sessionToken } from '../storage/sessionToken';
import { endLastPushes, removeDeviceTokenFromDb, saveDeviceTokenToDB } from './AuthApi';

test('a new push token is registered once for the session, and not after it', async () => {
  const listeners = new Set<(token: string) => void>();
  jest.mocked(push.onTokenRefresh).mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  fakeServer(() => json({ done: true }));
  await saveDeviceTokenToDB({ id_token: 'first' });
  await saveDeviceTokenToDB({ id_token: 'second' });

  const requests = fakeServer(() => json({ done: true }));
  listeners.forEach((listener) => listener('renewed'));
  await settle();
  await removeDeviceTokenFromDb();

  expect(requests.map(({ body }) => body)).toEqual([
    '{"os":"ios","token":"renewed"}',
    '{"os":"ios","fcmDeviceToken":"renewed"}',
  ]);
  expect([requests[0]?.headers.Authorization, listeners.size]).toEqual(['Bearer second', 0]);
});

test('the next user gets a new push token, even if the old one could not be replaced at the sign-out', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const service = { isReachable: false, token: 'old' };
  jest.mocked(push.getToken).mockImplementation(async () => service.token);
  jest.mocked(push.renewToken).mockImplementation(async () => {
    if (!service.isReachable) throw new Error('Offline');
    service.token = 'new';
  });
  const requests = fakeServer(() => json({ done: true }));
  await removeDeviceTokenFromDb();
  await endLastPushes();
  service.isReachable = true;
  await saveDeviceTokenToDB({ id_token: 'next' });
  expect(requests.at(-1)?.body).toBe('{"os":"ios","token":"new"}');
  await endLastPushes();
  expect(push.renewToken).toHaveBeenCalledTimes(2);
});

test('from the sign-out on nobody can read the session token, even if the keychain fails to remove it', async () => {
  const requests = fakeServer(() => json({ done: true }));
  await sessionToken.set('secret');
  jest.mocked(secureStorage.remove).mockRejectedValueOnce(new Error('locked'));

  const signingOut = removeDeviceTokenFromDb();
  expect(await sessionToken.get()).toBeNull();
  await signingOut;
  expect([await sessionToken.get(), requests[0]?.headers.Authorization]).toEqual([null, 'Bearer secret']);
});

test('signing out clears the keys although the server and a read of storage fail', async () => {
  fakeServer(() => Promise.reject(new Error('offline')));
  await sessionToken.set('secret');
  for (const key of ['accountInfo', 'profile', 'deviceToken', 'lang'] as const)
    await deviceStorage.set(key, 'kept');
  jest.mocked(storage.get).mockRejectedValueOnce(new Error('unreadable'));

  await removeDeviceTokenFromDb();

  const left = [
    sessionToken.get(),
    ...(['accountInfo', 'profile', 'deviceToken', 'lang'] as const).map(deviceStorage.get),
  ];
  expect(await Promise.all(left)).toEqual([null, null, null, null, 'kept']);
});
