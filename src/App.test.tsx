/** Runs the code that only phones load, with mocks in place of the SDKs, the storage and the server. */
import * as messaging from '@react-native-firebase/messaging';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as notifications from 'expo-notifications';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { navigationRef } from '@/navigation/navigationRef';
import { fakeServer, json } from '@/testing/fakeServer';
import { App } from './App';

// Brings back the real push module, so that the test exercises its handlers on top of the mocked
// SDKs below.
jest.unmock('@/platform/push');
jest.unmock('@/platform/vector');
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@sentry/react-native', () => ({ init: jest.fn() }));
// The functions made with jest.fn let the test read the handlers that the app registers. The
// others only answer with what the app needs to carry on.
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  requestPermission: jest.fn(),
  getToken: async () => 'push-token',
  // No Firebase message opened the app, so the route to the appointment has to come from the
  // pressed notification.
  getInitialNotification: async () => null,
  onTokenRefresh: () => () => {},
  onNotificationOpenedApp: () => () => {},
  onMessage: jest.fn(() => () => {}),
  setBackgroundMessageHandler: jest.fn(),
}));
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  requestPermissionsAsync: async () => ({ granted: true }),
  setNotificationChannelAsync: jest.fn(),
  setNotificationCategoryAsync: jest.fn(),
  scheduleNotificationAsync: jest.fn(),
  dismissNotificationAsync: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
  addNotificationReceivedListener: () => ({ remove() {} }),
}));

/**
 * Importing the app has already registered this handler, as its second argument. If nothing had,
 * the calls below would do nothing and the check of the scheduled notification would fail.
 */
const inBackground = jest.mocked(messaging.setBackgroundMessageHandler).mock.calls[0]?.[1];
const accepted = { title: 'Accepted', message: 'See you at ten', type: 'appointment', refId: '42' };
/**
 * With a notification part the system shows the push itself; without one the app has to.
 */
const pushOf = (data: object, notification?: object) => ({ data, notification }) as messaging.RemoteMessage;
/**
 * Moves the fake clock inside act and lets promises settle between timers, so that React has drawn
 * the result when it returns.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

jest.useFakeTimers();

test('a push message becomes a notification that opens an appointment, or a popup in the app', async () => {
  await deviceStorage.set('lang', 'en');
  await deviceStorage.set('accountInfo', JSON.stringify({ auth: 'ROLE_PATIENT', exp: Date.now() }));
  await sessionToken.set('session');
  // The country lookup answers Libya, and any other request gets an empty object.
  fakeServer((url) => json(url.endsWith('/json/') ? { country_code: 'LY', country_name: 'Libya' } : {}));

  await inBackground?.(pushOf(accepted));
  await inBackground?.(pushOf(accepted, { title: 'Shown by the system' }));
  const scheduled = jest.mocked(notifications.scheduleNotificationAsync).mock.calls;
  // Two pushes arrived but one call is expected, as toMatchObject also compares the length of
  // arrays. The push that the system had shown must not appear twice.
  expect(scheduled).toMatchObject([[{ content: { title: 'Accepted', body: 'See you at ten' } }]]);

  // Presses the very request that the app scheduled, so what it stored there must be enough to
  // find the appointment: the text "42" in refId ends up as the number 42 in the route.
  const press = { notification: { request: scheduled[0]?.[0] } } as notifications.NotificationResponse;
  jest.mocked(notifications.getLastNotificationResponse).mockReturnValue(press);
  render(<App />);
  // The first wait runs what is due at once, the second the timers of the next six seconds of
  // start-up.
  await wait(0);
  await wait(6000);
  expect(screen.getAllByRole('tab')).toHaveLength(5);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'AppointmentDetails',
    params: { appointmentId: 42 },
  });

  // Read only after the render, by which time the app has registered its handler for messages in
  // the foreground.
  const inFront = jest.mocked(messaging.onMessage).mock.calls[0]?.[1];
  // This message names no type or refId, so pressing Open leads to the list of notifications and
  // not to an appointment.
  await act(async () => inFront?.(pushOf({ title: 'A gift' })));
  fireEvent.press(screen.getByRole('button', { name: 'Open' }));
  await wait(500);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Notifications');
}, 60_000);
