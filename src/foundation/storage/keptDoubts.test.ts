import { removeSessionKeys } from '../api/AuthApi';
import { secureStorage } from '@/platform/secureStorage';
import type { Doubt } from '../request';
import { deviceStorage } from './deviceStorage';
import { keptDoubts } from './keptDoubts';

const sent = (hoursAgo: number): Doubt => ({
  status: 'unknown',
  tries: [{ request: {}, sentAt: Date.now() - hoursAgo * 3_600_000 }],
});
const kept = async () => Object.keys(await keptDoubts.get());

test('unanswered payments are stored until their outcome is known, a day has passed or the session ends', async () => {
  const changes = { fee: sent(0), topUp: sent(23), booking: sent(25) };
  await Promise.all(Object.entries(changes).map(([key, doubt]) => keptDoubts.set(key, doubt)));
  expect(await kept()).toEqual(['fee', 'topUp']);
  await keptDoubts.set('fee');
  expect(await kept()).toEqual(['topUp']);
  await Promise.all([keptDoubts.set('late', sent(0)), removeSessionKeys()]);
  expect(await kept()).toEqual([]);
});

const signIn = (id: string) => deviceStorage.set('profile', JSON.stringify({ user: { id } }));
async function signOut() {
  await keptDoubts.leaveForOwner();
  await removeSessionKeys();
}

test('an unanswered payment stays stored for its owner, even if somebody else signs in meanwhile', async () => {
  await signIn('1');
  await keptDoubts.set('topUp', sent(0));
  await keptDoubts.set('old', sent(25));
  await signOut();
  await signIn('2');
  expect(await keptDoubts.takeForOwner()).toEqual({});
  await signOut();
  await signIn('1');
  expect(Object.keys(await keptDoubts.takeForOwner())).toEqual(['topUp']);
  expect(await kept()).toEqual(['topUp']);
});

test('an unanswered payment stays stored if the app is killed at the sign-in, but not once its outcome is known', async () => {
  await signIn('1');
  await keptDoubts.set('topUp', sent(0));
  await signOut();
  await signIn('1');
  // Storage takes one more change, as if the app were killed after it.
  const { set, remove } = jest.mocked(secureStorage);
  const changesBefore = set.mock.calls.length + remove.mock.calls.length;
  const isAlive = () => set.mock.calls.length + remove.mock.calls.length === changesBefore + 1;
  const [write, erase] = [set.getMockImplementation()!, remove.getMockImplementation()!];
  set.mockImplementation(async (...change) => (isAlive() ? write(...change) : undefined));
  remove.mockImplementation(async (key) => (isAlive() ? erase(key) : undefined));
  await keptDoubts.takeForOwner();
  set.mockImplementation(write);
  remove.mockImplementation(erase);
  expect(await kept()).toEqual(['topUp']);

  await keptDoubts.set('topUp');
  await signOut();
  await signIn('1');
  expect(await keptDoubts.takeForOwner()).toEqual({});
});
