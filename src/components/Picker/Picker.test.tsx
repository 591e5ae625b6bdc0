/*
 * Drives the picker as a user would, through its labels and visible texts: open the box, search,
 * press a row or close.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Picker, type PickerProps } from '.';

const list = [
  { id: 7, name: 'Cardiology' },
  { id: 8, name: 'Dermatology' },
  { id: 9, name: 'Oncology Care' },
];
const onValueChange = jest.fn();

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const search = (text: string) => fireEvent.changeText(screen.getByLabelText('Search here'), text);
/**
 * All three names contain "ology", so this reads the rows in view, and gives an empty array when
 * the list is shut.
 */
const rows = () => screen.queryAllByText(/ology/).map((row) => row.props.children);

function open(props: Partial<PickerProps<number>> = {}) {
  // `selectedValue` stays empty even after a choice, so the box does not show a chosen name that
  // `rows` would count.
  render(<Picker title="Speciality" list={list} selectedValue="" onValueChange={onValueChange} {...props} />);
  press('Speciality, Select');
}

test('each search goes through the whole list, in capitals or not', () => {
  open();
  search('CARE');
  expect(rows()).toEqual(['Oncology Care']);
  search('car');
  expect(rows()).toEqual(['Cardiology', 'Oncology Care']);
  search('derma ');
  expect(rows()).toEqual(['Dermatology']);
  // An opening bracket alone is not a valid regular expression, so this shows that the search
  // takes it as plain text.
  search('(');
  expect(rows()).toEqual([]);
});

test('a search finds an Arabic name however its letters and digits are typed', () => {
  open({ list: [{ id: 1, name: 'الأردن +962' }] });
  search('الاردن +٩٦٢');
  expect(screen.getByText('الأردن +962')).toBeTruthy();
});

test('the picker reports a choice with its place among the rows shown, and then forgets the search', () => {
  open();
  search('car');
  press('Oncology Care');
  // The place is 1 because "car" leaves Cardiology and Oncology Care; in the whole list it would
  // be 2.
  expect(onValueChange.mock.calls).toEqual([['Oncology Care', 9, 1]]);
  expect(rows()).toEqual([]);

  press('Speciality, Select');
  expect(rows()).toHaveLength(3);
  press('Close');
  expect(rows()).toEqual([]);
  expect(onValueChange).toHaveBeenCalledTimes(1);
});

test('a disabled picker stays shut, and one without a list opens empty', () => {
  open({ disabled: true });
  expect(rows()).toEqual([]);
  open({ list: null });
  search('car');
  expect(rows()).toEqual([]);
});
