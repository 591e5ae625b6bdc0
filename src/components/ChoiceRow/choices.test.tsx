/*
 * Runs the checkbox and the radio through the same cases, as both must treat their value alike,
 * then checks where their disabling props differ.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Checkbox } from '@/components/Checkbox';
import { Radio } from '@/components/Radio';

/**
 * Shared by all cases, whose exact call lists hold only if the mock is cleared between tests, as
 * Jest's `clearMocks` does.
 */
const onChange = jest.fn();

describe.each([
  ['checkbox', Checkbox],
  ['radio', Radio],
])('a %s', (role, Control) => {
  const control = () => screen.getByRole(role, { name: 'On Going' });

  test('keeps its own value when the screen gives none', () => {
    render(<Control label="On Going" initialValue onChange={onChange} />);
    expect(control()).toBeChecked();
    fireEvent.press(control());
    expect(control()).not.toBeChecked();
    expect(onChange.mock.calls).toEqual([[false]]);
  });

  // The press reports `true` but stores nothing, as `checkValue` is given. The control turns
  // checked only once the screen passes the new value.
  test("shows the screen's value, also after a press that the screen refused", () => {
    render(<Control label="On Going" checkValue={false} onChange={onChange} />);
    fireEvent.press(control());
    expect(control()).not.toBeChecked();
    screen.rerender(<Control label="On Going" checkValue onChange={onChange} />);
    expect(control()).toBeChecked();
    expect(onChange.mock.calls).toEqual([[true]]);
  });
});

// For a radio, `disabled` changes only the look and `BtnDisabled` stops the press; for a checkbox,
// `disabled` stops it.
test.each([
  ['a disabled checkbox', 0, <Checkbox key="" label="Male" disabled onChange={onChange} />],
  ['a radio that only looks disabled', 1, <Radio key="" label="Male" disabled onChange={onChange} />],
  ['a blocked radio', 0, <Radio key="" label="Male" BtnDisabled onChange={onChange} />],
])('%s reports %i presses', (_name, presses, control) => {
  render(control);
  fireEvent.press(screen.getByLabelText('Male'));
  expect(onChange).toHaveBeenCalledTimes(presses);
});
