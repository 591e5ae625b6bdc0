/*
 * Checks how push ownership passes between users, with the client replaced by a small one that
 * keeps its state in `mockService`.
 */
import { chat } from '.';

/**
 * Jest lifts the `jest.mock` calls above the imports and lets their factories use outer variables
 * whose names start with `mock`.
 */
const mockService = { isOnline: true, user: '', pushesTo: new Set<string>() };

jest.mock('@/foundation/config/BuildConfig', () => {
  const real = jest.requireActual('@/foundation/config/BuildConfig');
  // An id must be present, because the chat refuses to make a client without one.
  return { ...real, BuildConfig: { ...real.BuildConfig, SENDBIRD_APP_ID: 'played' } };
});
jest.mock('./createClient', () => ({
  createClient: () => ({
    userId: () => mockService.user,
    async connect(userId: string) {
      if (!mockService.isOnline) throw new Error('Offline');
      mockService.user = userId;
    },
    disconnect: async () => void (mockService.user = ''),
    registerPushToken: async () => void mockService.pushesTo.add(mockService.user),
    unregisterPushToken: async () => void mockService.pushesTo.delete(mockService.user),
  }),
}));

const signIn = (userId: string) => chat.connect(userId, async () => null).then(chat.registerPushToken);

test('the notifications of a user who signed out offline end when the next user signs in', async () => {
  await signIn('101');
  mockService.isOnline = false;
  await expect(chat.unregisterPushToken()).rejects.toThrow('Offline');
  await chat.disconnect();

  mockService.isOnline = true;
  // Two sign-ins at once must share one handover, or one could disconnect the user whom the other
  // has just connected.
  await Promise.all([signIn('102'), signIn('102')]);
  expect([mockService.user, [...mockService.pushesTo]]).toEqual(['102', ['102']]);
});
