import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Input } from '.';

test('a screen reader hears the name of the field, and its error once', () => {
  render(<Input placeholder="Amount" error="" />);
  expect(screen.getByLabelText('Amount')).toBeOnTheScreen();
  expect(screen.queryByRole('alert')).toBeNull();

  screen.rerender(<Input label="Sum" placeholder="Amount" error="Too high" />);
  screen.rerender(<Input label="Sum" placeholder="Amount" error="Too high" value="9" />);
  expect(screen.getByLabelText('Sum')).toHaveProp('accessibilityHint', 'Too high');
  expect(screen.getByRole('alert')).toHaveTextContent('Too high');
  expect(jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls).toEqual([['Too high']]);
});

test('a password starts hidden, and only the toggle reveals it', () => {
  render(<Input label="Password" password />);
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', true);
  expect(screen.queryByRole('button')).toBeNull();

  screen.rerender(<Input label="Password" password secureTextEntry />);
  fireEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(screen.getByLabelText('Password')).toHaveProp('secureTextEntry', false);
  expect(screen.getByRole('button', { name: 'Hide password' })).toBeOnTheScreen();
});

test('what is handed through wins, and the caller still hears of the focus', () => {
  const onBlur = jest.fn();
  render(<Input label="Name" disable editable onBlur={onBlur} />);
  expect(screen.getByLabelText('Name')).toBeEnabled();
  fireEvent(screen.getByLabelText('Name'), 'blur');
  expect(onBlur).toHaveBeenCalledTimes(1);
});
