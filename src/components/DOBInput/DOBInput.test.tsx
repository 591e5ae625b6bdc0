import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DatePicker } from '@/platform/datePicker';
import { DOBInput } from '.';

jest.mock('@/platform/datePicker', () => ({ DatePicker: () => null }));

const NOW = new Date(2026, 5, 15, 0, 30);
const onChange = jest.fn();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

function open(DOB?: string) {
  render(<DOBInput DOB={DOB} onChange={onChange} />);
  fireEvent.press(screen.getByRole('button', { name: /^Date of Birth/ }));
  return screen.UNSAFE_getByType(DatePicker).props;
}

test.each([
  ['08-09-1990', new Date(1990, 8, 8)],
  [undefined, NOW],
  ['Invalid Date', NOW],
  ['01-01-2030', NOW],
])('for the date of birth %s the picker opens on %s and offers no day after today', (DOB, value) => {
  expect(open(DOB)).toMatchObject({ value, maximumDate: NOW });
});

test.each([
  ['a day, in local time', new Date(1990, 2, 7, 0, 30), [['07-03-1990']]],
  ['a day in the future', new Date(2026, 5, 16), [['15-06-2026']]],
  ['no day', undefined, []],
])(
  'the picker closes when it answers with %s, and no day after today is reported',
  (_name, date, reported) => {
    const { onAnswer } = open();
    act(() => onAnswer(date));
    expect(onChange.mock.calls).toEqual(reported);
    expect(screen.UNSAFE_queryByType(DatePicker)).toBeNull();
  },
);

test("an iPhone's date wheels report each turn and stay open", () => {
  const { onTurn } = open();
  for (const day of [new Date(1990, 6, 7), new Date(1990, 2, 7)]) act(() => onTurn(day));
  expect(onChange.mock.calls).toEqual([['07-07-1990'], ['07-03-1990']]);
  expect(screen.UNSAFE_getByType(DatePicker)).toBeTruthy();
});
