import { removeSessionKeys } from '../api/AuthApi';
import type { Doubt } from '../request';
import { deviceStorage } from './deviceStorage';
import { keptDoubts } from './keptDoubts';

const sent = (hoursAgo: number): Doubt => ({
  status: 'unknown',
  tries: [{ request: {}, sentAt: Date.now() - hoursAgo * 3_600_000 }],
});
const kept = async () => Object.keys(await keptDoubts.get());

test('doubts are kept side by side until they are settled, a day old, or their session ends', async () => {
  const changes = { fee: sent(0), topUp: sent(23), booking: sent(25) };
  await Promise.all(Object.entries(changes).map(([key, doubt]) => keptDoubts.set(key, doubt)));
  expect(await kept()).toEqual(['fee', 'topUp']);
  await keptDoubts.set('fee');
  expect(await kept()).toEqual(['topUp']);
  await Promise.all([keptDoubts.set('late', sent(0)), removeSessionKeys()]);
  expect(await kept()).toEqual([]);
});

test('who signs out over a payment in doubt finds it again, whoever was signed in between', async () => {
  const signIn = (sub: string) => deviceStorage.set('accountInfo', JSON.stringify({ sub }));
  async function signOut() {
    await keptDoubts.leaveForOwner();
    await removeSessionKeys();
  }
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
