import assert from 'node:assert/strict';
import type * as state from '@/features/voiceCalls/state/htiNumber';
import type { VoiceLine } from '@/platform/voiceLine/types';
import type { HtiNumber } from '@/records';
import type { store as appStore } from '@/store/store';
import { answerSip } from '@/testing/answerSip';
import { demoAccounts } from '../../../backend/demoAccounts';
import { buildValues } from '../build/buildValues';
import { road } from '../road';

const { doctor } = demoAccounts;
const colleague = { ...doctor, phone: '+218920000004' };

// No button of the app opens `VoiceCallModal`, so the test does what that modal would do.
road('a doctor calls a phone over a borrowed line, and gives it back', async ({ openPhone, api }) => {
  const phone = await openPhone({ as: doctor });
  const { webRtc, webSockets } = phone.sdks;
  const requests: string[] = [];
  webSockets.servers.set(buildValues.EXPO_PUBLIC_VOICE_LINE_SOCKET_URL, (request, answer) => {
    requests.push(request.split('\r\n')[0]!);
    if (!request.startsWith('ACK')) answerSip(request, ['200 OK']).forEach(answer);
  });
  const { store } = phone.app.require<{ store: typeof appStore }>('src/store/store.ts');
  const { htiNumber } = phone.app.require<typeof state>('src/features/voiceCalls/state/htiNumber.ts');
  const { voiceLine } = phone.app.require<{ voiceLine: VoiceLine }>('src/platform/voiceLine/index.ts');

  store.dispatch(htiNumber.request());
  const heldLine = () => store.getState().FetchHTINumberDataReducer.htiNumberData as HtiNumber | null;
  const { sipServer } = await phone.until('a line', heldLine);

  const heard: string[] = [];
  const call = voiceLine.call(`sip:0912345678@${sipServer}`, {
    onProgress: () => heard.push('progress'),
    onConfirmed: () => heard.push('confirmed'),
    onFailed: (cause) => heard.push(cause),
    onEnded: (cause) => heard.push(cause),
  });
  await phone.until('an answer', () => heard.length);
  assert.deepEqual([heard, webRtc.openMicrophones()], [['confirmed'], 1]);
  assert.ok(requests.includes(`INVITE sip:0912345678@${sipServer} SIP/2.0`));

  call.terminate();
  assert.deepEqual([heard.at(-1), webRtc.openMicrophones()], ['Terminated', 0]);
  store.dispatch(htiNumber.reset());
  await phone.wait(3000);
  assert.ok((await api<Partial<HtiNumber>>(colleague, 'GET', '/api/hti/getAvailableNumber')).id);
});
