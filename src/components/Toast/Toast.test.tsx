/*
 * Drives the shared toast state with `showToast` and `hideToast` and checks what a mounted
 * `ToastHost` shows. Fake timers stand in for the delay before the spoken message and for the time
 * until a toast hides.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { AccessibilityInfo, Modal } from 'react-native';
import { t } from '@/foundation/i18n';
import { hideToast, showToast } from '@/foundation/toast/toastState';
import { Dialog } from '../Dialog';
import { ToastHost } from '.';

beforeEach(() => jest.useFakeTimers());
// The toast is kept in a module and not in a component, so it would otherwise carry over into the
// next test.
afterEach(() => act(hideToast));

test.each([
  ['a text', 'Fix Error First', 'Fix Error First'],
  ["a server's error body", { error: 'Bad Request', message: 'The slot is taken' }, 'The slot is taken'],
  ['a body without a message', { status: 500 }, t('Generic:error')],
  ['a message that is no text', { message: { code: 7 } }, t('Generic:error')],
  ['a fault of the app', new TypeError('x is undefined'), t('Generic:error')],
  ['a bare flag', true, t('Generic:error')],
])('%s is shown and spoken as a sentence', (_, detail, sentence) => {
  render(<ToastHost />);
  act(() => showToast('error', detail));

  expect(screen.getByText('Error')).toBeOnTheScreen();
  expect(screen.getByText(sentence)).toBeOnTheScreen();
  // The announcement is expected within 100 ms of the call, not at once.
  act(() => jest.advanceTimersByTime(100));
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith(sentence);
});

test('a new toast replaces the old one, gets its own full time, and can be closed sooner', () => {
  const onHide = jest.fn();
  render(<ToastHost />);
  act(() => showToast('success', 'first', { onHide }));
  act(() => jest.advanceTimersByTime(3000));
  act(() => showToast('error', 'second'));
  expect(screen.queryByText('first')).toBeNull();

  // The second toast's time counts from its own call: it is still up after 5999 ms and gone at
  // 6000, although the first was shown 3000 ms earlier.
  act(() => jest.advanceTimersByTime(5999));
  expect(screen.getByText('second')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('second')).toBeNull();
  // The first toast's `onHide` has run once by now, and hiding the second has not run it again.
  expect(onHide).toHaveBeenCalledTimes(1);

  act(() => showToast('warning', 'third'));
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  expect(screen.queryByText('third')).toBeNull();
});

test('a toast lies over an open modal, shows only once, and stays when the modal closes', () => {
  const page = (visible: boolean) => (
    <>
      <Dialog visible={visible} />
      <ToastHost />
    </>
  );
  // This query can match both a component and the view it renders, so the checks only ask whether
  // the list is empty.
  const alerts = () => screen.UNSAFE_queryAllByProps({ role: 'alert' });
  render(page(true));
  act(() => showToast('success', 'Saved'));
  expect(screen.getAllByText('Saved')).toHaveLength(1);
  expect(within(screen.UNSAFE_getByType(Modal)).getByText('Saved')).toBeOnTheScreen();
  expect(alerts()).not.toEqual([]);

  // The dialog closes before a screen reader has said the toast, so it must still be an alert in its new place.
  screen.rerender(page(false));
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  expect(alerts()).not.toEqual([]);

  // After this second the toast counts as spoken, so its next move into the dialog must drop the
  // alert role.
  act(() => jest.advanceTimersByTime(1000));
  screen.rerender(page(true));
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  expect(alerts()).toEqual([]);
});
