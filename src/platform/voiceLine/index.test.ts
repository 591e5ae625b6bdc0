/*
 * Places calls through `voiceLine`, with the socket, the peer connection and the microphone
 * played. A test sets `answers`, `isReachable` or `mockAllow` before `call()`, since the played
 * parts read them while the call runs. It then advances the fake clock, and checks what the
 * listener heard, and mostly also whether the microphone was released and how the sockets ended.
 */
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import { answerSip } from '@/testing/answerSip';
import { voiceLine } from '.';

const TARGET = 'sip:0912345678@lent.test';

/** The status lines with which the played server answers a call. */
let answers: string[] = [];
let isReachable = true;
const sockets: PlayedSocket[] = [];

/** The other end of the agent's socket: it registers everybody, and answers calls as the test says. */
class PlayedSocket {
  readonly CONNECTING = 0;
  readonly OPEN = 1;
  readyState = 0;
  readonly requests: string[] = [];
  onopen = () => {};
  onclose = (_event: object) => {};
  onmessage = (_event: { data: string }) => {};

  constructor() {
    sockets.push(this);
    // Opening waits for a timer, since handlers can be assigned only after the constructor has
    // returned.
    setTimeout(() => {
      this.readyState = isReachable ? 1 : 3;
      if (isReachable) this.onopen();
      else this.onclose({ wasClean: false });
    });
  }

  send(request: string) {
    const method = request.split(' ')[0]!;
    this.requests.push(method);
    // In SIP an ACK gets no answer of its own.
    if (method === 'ACK') return;
    for (const data of answerSip(request, method === 'INVITE' ? answers : ['200 OK']))
      setTimeout(() => this.onmessage({ data }));
  }

  close() {
    this.readyState = 3;
  }
}

class PlayedConnection {
  iceGatheringState = 'complete';
  localDescription = { sdp: 'v=0' };
  addEventListener() {}
  addTrack() {}
  getSenders = () => [];
  createOffer = async () => ({});
  setLocalDescription = async () => {};
  setRemoteDescription = async () => {};
  close() {}
}

/**
 * Jest moves `jest.mock` above these lines, and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockTrack = { enabled: true };
const mockMicrophone = {
  getTracks: () => [mockTrack],
  getAudioTracks: () => [mockTrack],
  release: jest.fn(),
};
const mockAllow = jest.fn(async () => mockMicrophone);

jest.mock('react-native-webrtc', () => ({
  mediaDevices: { getUserMedia: () => mockAllow() },
  // Does nothing, so the played classes that `beforeEach` makes global stay in place.
  registerGlobals() {},
}));

/**
 * The async form also lets promises settle between timers, which the imports and the microphone
 * need.
 */
const wait = (ms = 50) => jest.advanceTimersByTimeAsync(ms);

function call() {
  const heard: string[] = [];
  const placed = voiceLine.call(TARGET, {
    onProgress: () => heard.push('progress'),
    onConfirmed: () => heard.push('confirmed'),
    onFailed: (cause) => heard.push(`failed: ${cause}`),
    onEnded: (cause) => heard.push(`ended: ${cause}`),
  });
  return { heard, ...placed };
}

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, {
    WebSocket: PlayedSocket,
    RTCPeerConnection: PlayedConnection,
    RTCSessionDescription: Object,
  });
  Object.assign(ServiceConfig, {
    VOICE_LINE_SOCKET_URL: 'wss://sip.test',
    VOICE_LINE_ACCOUNT: 'sip:doctors@sip.test',
  });
  isReachable = true;
  sockets.length = 0;
  mockTrack.enabled = true;
});
afterEach(() => jest.useRealTimers());

test('a call is answered, muted and hung up, which closes the microphone and the socket', async () => {
  answers = ['180 Ringing', '200 OK'];
  const { heard, setMuted, terminate } = call();
  await wait();
  expect(heard).toEqual(['progress', 'confirmed']);
  setMuted(true);
  expect(mockTrack.enabled).toBe(false);

  terminate();
  // The call is over by now, so a second press must add nothing to `heard`.
  terminate();
  await wait(3000);
  expect(heard.slice(2)).toEqual(['ended: Terminated']);
  expect(mockMicrophone.release).toHaveBeenCalledTimes(1);
  // State 3 is closed. The first REGISTER signs the agent on, and the last one takes that back as
  // the agent stops.
  expect(sockets.map(({ readyState, requests }) => [readyState, requests.join(' ')])).toEqual([
    [3, 'REGISTER INVITE ACK BYE REGISTER'],
  ]);
});

test.each<[string, string, () => void]>([
  ['a busy phone', 'Busy', () => (answers = ['486 Busy Here'])],
  ['a phone that is off', 'Unavailable', () => (answers = ['180 Ringing', '480 Gone'])],
  ['an unreachable server', 'Connection Error', () => (isReachable = false)],
  ['a refused microphone', 'User Denied Media Access', () => mockAllow.mockRejectedValueOnce('no')],
])('%s fails the call with "%s"', async (_, cause, arrange) => {
  arrange();
  const { heard } = call();
  await wait(3000);
  // The phone that is off rings first, so `heard` is "progress", then "failed: Unavailable". Only
  // the last entry counts here.
  expect(heard.at(-1)).toBe(`failed: ${cause}`);
  // Holds for the refused microphone too, where the list is empty: the agent starts only once the
  // microphone is allowed.
  expect(sockets.every(({ readyState }) => readyState === 3)).toBe(true);
  expect(mockMicrophone.release).toHaveBeenCalledTimes(cause.startsWith('User') ? 0 : 1);
});

test('in a build without the settings a call fails, with a single warning', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  Object.assign(ServiceConfig, { VOICE_LINE_ACCOUNT: '' });
  const { heard } = call();
  await wait();
  expect(heard).toEqual(['failed: Internal Error']);
  expect(warn).toHaveBeenCalledTimes(1);
});

test('a microphone that is allowed after the call was given up is closed at once', async () => {
  let allow = () => {};
  mockAllow.mockReturnValueOnce(new Promise((resolve) => (allow = () => resolve(mockMicrophone))));
  const { heard, terminate } = call();
  // Lets the call get as far as asking for the microphone. If it were given up sooner, `start`
  // would return before asking, and there would be nothing to release.
  await wait();
  terminate();
  allow();
  await wait();
  expect(heard).toEqual(['failed: Canceled']);
  expect(mockMicrophone.release).toHaveBeenCalledTimes(1);
  expect(sockets).toEqual([]);
});
