/*
 * Renders the button with different flags and checks the styles that reach the container and the
 * label, then how `loading` and `disabled` affect presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ViewStyle } from 'react-native';
import { COLORS } from '@/foundation/theme';
import { Button, type ButtonProps } from '.';

// Each row holds the props, the container styles to look for and the label colour. In the first,
// `red` beats `primary` because it comes later in the variant list, and both beat `color`. An
// outline with only `color` has no label colour of its own, so it shows the default of `Text`.
test.each<[ButtonProps, ViewStyle, string]>([
  [{ red: true, primary: true, color: 'teal' }, { backgroundColor: COLORS.RED }, COLORS.WHITE],
  [{ white: true }, { backgroundColor: COLORS.WHITE }, COLORS.TEXT_TERNARY],
  [{ white: true, outline: true }, { borderColor: COLORS.BLUE, borderWidth: 2 }, COLORS.WHITE],
  [{ secondary: true, outline: true, small: true }, { borderWidth: 1.5, maxHeight: 35 }, COLORS.SECONDARY],
  [{ color: 'teal', outline: true }, { borderColor: 'teal' }, COLORS.TEXT_PRIMARY],
  [{ color: 'teal', shadow: true, textStyle: { fontSize: 9 } }, { shadowColor: 'teal' }, COLORS.TEXT_PRIMARY],
  [{ small: true, width: '48%' }, { minWidth: '48%', maxWidth: '48%' }, COLORS.WHITE],
  [
    { white: true, style: { backgroundColor: 'teal' }, textStyle: { color: 'navy' } },
    { backgroundColor: 'teal' },
    'navy',
  ],
])('a button with %j gets the style %j and a label in %s', (props, style, color) => {
  render(<Button text="Pay" {...props} />);
  expect(screen.getByRole('button')).toHaveStyle(style);
  expect(screen.getByText('Pay')).toHaveStyle({ color });
});

// The mock is not cleared between the two presses: the single call at the end belongs to the
// second one, made while `loading` is set without `disabled`.
test('a busy button keeps its name, and only `disabled` stops a press', () => {
  const onPress = jest.fn();
  render(<Button text="Pay" loading disabled onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Pay', busy: true, disabled: true }));
  expect(onPress).not.toHaveBeenCalled();

  screen.rerender(<Button text="Pay" loading onPress={onPress} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
