/*
 * Renders the whole kit against a recording engine and checks which engine calls follow from
 * presses, new props and unmounting. A test first queues what createEngine will answer, because
 * the kit asks for its engine once it is rendered, and then awaits settle so that the start can
 * finish. After that tell plays the engine's events, press plays the user, and told holds the
 * calls in the order they arrived.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { t } from '@/foundation/i18n';
import { videoCalls, type CallEngine } from '@/platform/videoCall';
import { VideoCallKit, type RtcProps, type VideoCallKitProps } from '.';

// The values of the types module stay real. Only createEngine is replaced, and it returns
// undefined unless a test has queued an answer.
jest.mock('@/platform/videoCall', () => ({
  ...jest.requireActual('@/platform/videoCall/types'),
  videoCalls: { createEngine: jest.fn() },
}));
// Lets the 600 ms camera delay pass without waiting, and makes the count of leftover timers in the
// twenty calls test possible.
jest.useFakeTimers();
const createEngine = jest.mocked(videoCalls.createEngine);
/**
 * The async form also runs pending promises, so settle() with 0 ms is enough for an engine to
 * start. Inside act, React has applied the new state before the next line looks at the screen.
 */
const settle = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

/** An engine that only records the calls of its methods, as in "muteLocalAudio true". */
function fakeEngine() {
  const told: string[] = [];
  // Holds one handler per event, so a second "on" for the same event replaces the first.
  const handlers = new Map<string, (...args: unknown[]) => void>();
  const engine = new Proxy({} as CallEngine, {
    get(_target, name: string) {
      // A promise that resolves to an object with a "then" function waits for that function to
      // call back. The recording function below never would, so the kit would never get its
      // engine.
      if (name === 'then') return undefined;
      if (name === 'VideoSurface') return View;
      if (name === 'on') return (event: string, handler: () => void) => void handlers.set(event, handler);
      return (...args: unknown[]) => {
        told.push([name, ...args].join(' '));
        return name === 'leave' ? Promise.resolve() : undefined;
      };
    },
  });
  // Each call queues one engine, and createEngine hands them out in the order they were made.
  createEngine.mockResolvedValueOnce(engine);
  return {
    told,
    tell: (event: string, ...args: unknown[]) => act(() => handlers.get(event)?.(...args)),
    since: (mark: number) => told.slice(mark),
  };
}

const kit = (rtcProps: Partial<RtcProps> = {}, props: Partial<VideoCallKitProps> = {}) => (
  <VideoCallKit
    rtcProps={{ appId: 'app', channel: 'visit', token: 'pass', ...rtcProps }}
    showBottomButtons
    {...props}
  />
);
const press = (key: Parameters<typeof t>[0]) => fireEvent.press(screen.getByRole('button', { name: t(key) }));

test('a muted user stays muted after a rejoin, on either side', async () => {
  const { told, tell, since } = fakeEngine();
  const order: string[] = [];
  const callbacks = {
    // Notes the engine's last call at the moment of the callback, which proves that the engine was
    // told before the page.
    LocalMuteAudio: (muted: boolean) => order.push(`callback ${muted} after ${told.at(-1)}`),
  };
  const { rerender } = render(kit({ dualStreamMode: 2 }, { callbacks }));
  await settle();
  expect(told).toEqual([
    'enableVideo',
    'enableDualStream true',
    'setFallback 2',
    'setChannelProfile communication',
    'muteLocalVideo false',
    'muteLocalAudio false',
    'join pass visit 0',
  ]);

  tell('userJoined', 7);
  press('videoCall:mute');
  expect(order).toEqual(['callback true after muteLocalAudio true']);
  // User 7 has the large picture, which offers no controls. Enlarging the own picture moves 7 into
  // the strip, where a press opens the button that mutes him.
  press('videoCall:ownPicture');
  press('videoCall:enlarge');
  press('videoCall:otherPicture');
  press('videoCall:muteOther');
  expect(told.at(-1)).toBe('muteRemoteAudio 7 true');

  const mark = told.length;
  rerender(kit({ dualStreamMode: 2, token: 'new pass' }, { callbacks }));
  tell('leftChannel');
  await settle();
  tell('userJoined', 7);
  // Both mutes are repeated: the own one before the join, that of user 7 only once he has joined
  // again.
  expect(since(mark)).toEqual([
    'leave',
    'setChannelProfile communication',
    'muteLocalVideo false',
    'muteLocalAudio true',
    'join new pass visit 0',
    'muteRemoteAudio 7 true',
  ]);
  expect(screen.getByRole('button', { name: t('videoCall:unmute') })).toBeTruthy();
});

test('the camera switches a moment after its button is pressed, even if the chat has covered the button', async () => {
  const { told, tell } = fakeEngine();
  const { rerender, unmount } = render(kit());
  await settle();
  tell('userJoined', 7);
  press('videoCall:cameraOff');
  expect(screen.queryByRole('button', { name: t('videoCall:ownPicture') })).toBeNull();
  rerender(kit({}, { showBottomButtons: false }));
  expect(screen.queryByRole('button')).toBeNull();
  // The strip has gone already, but the camera has not been touched: joining is still the last
  // call.
  expect(told.at(-1)).toMatch(/^join/);
  await settle(600);
  expect(told.at(-1)).toBe('muteLocalVideo true');

  rerender(kit());
  press('videoCall:cameraOn');
  // Unmounting within the 600 ms cancels the switch, so no muteLocalVideo comes after the last two
  // calls.
  unmount();
  await settle(600);
  expect(told.slice(-2)).toEqual(['destroy', 'leave']);
});

test('a user who comes back with the camera off and switches it on sees his own picture', async () => {
  const { tell } = fakeEngine();
  render(kit({ enableVideo: false }));
  await settle();
  tell('userJoined', 7);
  press('videoCall:cameraOn');
  await settle(600);
  // The lookup throws when the picture is missing, so this press is itself the check.
  press('videoCall:ownPicture');
});

test('twenty calls leave no engine and no timer behind, even when left before the engine has started', async () => {
  const engines = Array.from({ length: 20 }, fakeEngine);
  for (let call = 0; call < 20; call++) {
    const { unmount } = render(kit());
    // Odd calls wait for their engine and even ones don't, so ten of the twenty are left before it
    // has arrived.
    if (call % 2) await settle();
    unmount();
    await settle();
  }
  for (const { told } of engines) expect(told.filter((line) => line === 'destroy')).toHaveLength(1);
  expect(jest.getTimerCount()).toBe(0);
});

test('the page is told when the engine does not start, and a user who only listens has one button', async () => {
  const EngineFailed = jest.fn();
  jest.spyOn(console, 'warn').mockImplementation();
  createEngine.mockRejectedValueOnce(new Error('No engine'));
  const { rerender } = render(kit({}, { callbacks: { EngineFailed } }));
  await settle();
  expect(EngineFailed).toHaveBeenCalledTimes(1);

  const { told } = fakeEngine();
  // The new appId changes the key of RtcEngineProvider, which is therefore mounted afresh and asks
  // for the engine queued above.
  rerender(kit({ appId: 'another', mode: 1, role: 2 }, { showBottomButtons: false }));
  await settle();
  expect(told.slice(-5, -3)).toEqual(['setChannelProfile liveBroadcasting', 'setClientRole audience']);
  // The audience keeps its button although showBottomButtons is false, because LocalControlBar
  // returns for that role before it looks at the flag.
  expect(
    screen
      .getAllByRole('button')
      .map((button) => button.props['aria-label'] ?? button.props.accessibilityLabel),
  ).toEqual([t('AppointmentsScreen:endCall')]);
});
