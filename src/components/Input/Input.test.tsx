/*
 * Renders `Input` and checks it mostly through what assistive technology gets: names, hints,
 * alerts and the toggle's label. Each test goes through its states in one render tree, by
 * `rerender` or by events, so the order of steps within a test matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Input } from '.';

// The first test switches to fake timers, which would otherwise stay on for the tests after it.
afterEach(() => jest.useRealTimers());

test('a screen reader says the names of all wrong fields with their errors, once and in one announcement', () => {
  jest.useFakeTimers();
  render(<Input placeholder="Amount" error="" />);
  expect(screen.getByLabelText('Amount')).toBeOnTheScreen();
  expect(screen.queryByRole('alert')).toBeNull();

  const form = (sum?: string) => (
    <>
      <Input label="Sum" placeholder="Amount" error="Required*" value={sum} />
      <Input label="Reason" error="Required*" />
    </>
  );
  screen.rerender(form());
  jest.runAllTimers();
  // Only the value changes here. The errors are the same, so the list of calls below must still
  // hold one announcement.
  screen.rerender(form('9'));
  jest.runAllTimers();
  expect(screen.getByLabelText('Sum')).toHaveProp('accessibilityHint', 'Required*');
  expect(screen.getAllByRole('alert')[0]).toHaveTextContent('Sum: Required*');
  expect(jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls).toEqual([
    ['Sum: Required*\nReason: Required*'],
  ]);
});

test('a password starts hidden, and only the toggle reveals it', () => {
  render(<Input label="Password" password />);
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', true);
  expect(screen.queryByRole('button')).toBeNull();

  // The field stays mounted, so it is still hidden when the toggle first appears.
  screen.rerender(<Input label="Password" password secureTextEntry />);
  fireEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', false);
  expect(screen.getByRole('button', { name: 'Hide password' })).toBeOnTheScreen();
});

test('`editable` wins over `disable`, and the caller still hears when the field loses the focus', () => {
  const onBlur = jest.fn();
  render(<Input label="Name" disable editable onBlur={onBlur} />);
  expect(screen.getByLabelText('Name')).toBeEnabled();
  fireEvent(screen.getByLabelText('Name'), 'blur');
  expect(onBlur).toHaveBeenCalledTimes(1);
});
