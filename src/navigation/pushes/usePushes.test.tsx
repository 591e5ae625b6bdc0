import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { setIsLoggedInTrue } from '@/features/accounts/state/sessionActions';
import { noteJoinedCall } from '@/features/encounter/state/joinedCall';
import { hearOfStay, moveStay } from '@/features/instantRooms/state/patientStay';
import type { RouteName } from '@/foundation/routes';
import { push } from '@/platform/push';
import type { PushData } from '@/platform/push/types';
import { rootReducer } from '@/store/rootReducer';
import { usePushes } from './usePushes';

const mockStop = () => {};
jest.mock('@/platform/notifications', () => ({
  notifications: { requestPermission: async () => {}, onPress: () => mockStop, onDirectPush: () => mockStop },
}));
jest.mock('@/platform/network', () => ({ network: { watch: () => mockStop } }));
jest.mock('@/platform/supportChat', () => ({
  supportChat: { setPushRegistrationToken: async () => {}, takePush: async () => false },
}));

const CALL = 900;
const called = { type: 'encounter', subType: 'started', refId: String(CALL), message: 'Dr. Omar waits' };

let store = legacy_createStore(rootReducer);
let arrive: (data: PushData) => Promise<void>;

function openApp() {
  store = legacy_createStore(rootReducer);
  store.dispatch(setIsLoggedInTrue());
  Object.assign(push, {
    requestPermission: async () => {},
    onOpened: () => mockStop,
    onMessage: (listener: (data: PushData) => void) => {
      arrive = (data) => act(async () => listener(data));
      return mockStop;
    },
  });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook(({ route }: { route: RouteName }) => usePushes(route), {
    wrapper,
    initialProps: { route: 'Home' },
  });
  return {
    popup: () => result.current?.body,
    hide: () => act(async () => result.current?.onHide()),
    open: () => act(async () => result.current?.open()),
    goTo: (route: RouteName) => rerender({ route }),
  };
}
const send = (...actions: Parameters<typeof store.dispatch>[0][]) =>
  act(async () => actions.forEach((action) => store.dispatch(action)));

function enterRoom(appointmentId: number) {
  const record = { channelName: 'presence-21', appointmentId, status: 101 } as const;
  return send(moveStay({ to: 'entering', record }), moveStay({ to: 'waiting', record }));
}
const callIn = () => send(moveStay({ to: 'calledIn', record: { status: 104 } }));
const answerNo = () => send(hearOfStay({ question: null }));

test('a notification and the instant room do not both ask the patient to join the same call', async () => {
  const { popup } = openApp();
  await enterRoom(CALL);
  await arrive(called);
  expect(popup()).toBe(called.message);
  await callIn();
  expect(popup()).toBeUndefined();
  await arrive(called);
  await answerNo();
  await arrive(called);
  expect(popup()).toBeUndefined();

  // The notification does ask if the room has lost its connection, or if the call is another visit's.
  await send(hearOfStay({ isConnected: false }));
  await arrive(called);
  expect(popup()).toBe(called.message);
  await send(hearOfStay({ isConnected: true }));
  await arrive({ ...called, refId: '901', message: 'Dr. Salma waits' });
  expect(popup()).toBe('Dr. Salma waits');
});

test('a newer popup replaces the older ones, but a question to join a call stays in front', async () => {
  const { popup, hide, open } = openApp();
  const news = (message: string) => ({
    type: 'appointment',
    subType: 'accepted',
    refId: String(CALL),
    message,
  });
  await arrive(news('Approved'));
  await arrive(news('Moved'));
  expect(popup()).toBe('Moved');
  await arrive(called);
  expect(popup()).toBe(called.message);
  await arrive(news('New notes'));
  await arrive(called);
  expect(popup()).toBe(called.message);
  await hide();
  expect(popup()).toBeUndefined();

  await arrive(called);
  await arrive({ ...called, refId: '901', subType: 'cancelled', message: 'Another is cancelled' });
  expect(popup()).toBe(called.message);
  await arrive({ ...called, subType: 'cancelled', message: 'Cancelled' });
  expect(popup()).toBe('Cancelled');

  // Opening the popup shows the visit's page, which tells its other news too.
  await arrive(called);
  await arrive(news('New notes'));
  await open();
  expect(popup()).toBeUndefined();
});

test('a user who has joined a call is not asked to join it afterwards, but sees the other news then', async () => {
  const { popup, goTo } = openApp();
  goTo('EncounterRejoin');
  await arrive(called);
  await arrive({ ...called, subType: 'notes_updated', message: 'New notes' });
  goTo('Encounter');
  await send(noteJoinedCall({ appointmentId: CALL }));
  await send(noteJoinedCall({}));
  goTo('Home');
  expect(popup()).toBe('New notes');
});
