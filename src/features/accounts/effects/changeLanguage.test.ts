/*
 * Runs language changes through a real store, with the layout switch and the restart replaced by
 * stubs and the clock by fake timers. The tests share the translator's language and the order
 * matters: the last one leaves it at 'ar', while the one before it expects 'en'.
 */
import { Translator } from '@/foundation/i18n';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { addHost, toastOf } from '@/foundation/toast/toastState';
import { device } from '@/platform/device';
import { direction } from '@/platform/direction';
import { storage } from '@/platform/storage';
import { createStore } from '@/store/createStore';
import { changeLanguageAction } from '../state/languageActions';
import { logoutUserSuccess } from '../state/sessionActions';

const force = jest.spyOn(direction, 'force').mockImplementation();
const restart = jest.spyOn(device, 'restartApp').mockImplementation();
jest.spyOn(console, 'info').mockImplementation();
jest.spyOn(console, 'warn').mockImplementation();
jest.useFakeTimers();

// Clears the recorded calls but keeps the empty implementations, so the stubs set up above hold
// for each test.
beforeEach(() => jest.clearAllMocks());

test('a choice of the language that the layout already has is stored without a restart', async () => {
  createStore().dispatch(changeLanguageAction('en'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(await deviceStorage.get('lang')).toBe('en');
  expect(force).not.toHaveBeenCalled();
  expect(restart).not.toHaveBeenCalled();
});

test('a language that cannot be stored is not applied, and the user is told', async () => {
  // Just one write fails, so the next test can store its language again.
  jest.mocked(storage.set).mockRejectedValueOnce(new Error('full'));
  addHost('page', true);
  createStore().dispatch(changeLanguageAction('ar'));
  await jest.advanceTimersByTimeAsync(1000);
  expect([Translator.locale, toastOf('page')?.type]).toEqual(['en', 'error']);
  expect(force).not.toHaveBeenCalled();
  expect(restart).not.toHaveBeenCalled();
});

test('the other language turns the layout and restarts the app half a second later, even after a sign-out', async () => {
  const store = createStore();
  store.dispatch(changeLanguageAction('ar'));
  // One millisecond short of the 500 ms delay: the language is stored and the layout turned, but
  // the restart is still to come.
  await jest.advanceTimersByTimeAsync(499);
  expect([Translator.locale, await deviceStorage.get('lang')]).toEqual(['ar', 'ar']);
  expect(force).toHaveBeenCalledWith(true);
  expect(restart).not.toHaveBeenCalled();

  // The sign-out falls inside the delay and must not cancel the waiting restart, which is due one
  // millisecond later.
  store.dispatch(logoutUserSuccess());
  await jest.advanceTimersByTimeAsync(1);
  expect(restart).toHaveBeenCalledTimes(1);
});
