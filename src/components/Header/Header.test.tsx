/*
 * Renders the header with a mocked navigation object and presses its buttons by the names that a
 * screen reader hears. The table checks where one press leads, and the last test walks through the
 * question that is asked before a call is left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { Header, type HeaderProps } from '.';

const navigation = { goBack: jest.fn(), navigate: jest.fn() };
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Lists moves as 'back' or a route name. Moves back come first whatever the real order, which does
 * no harm while a press makes at most one move.
 */
const moves = () => [
  ...navigation.goBack.mock.calls.map(() => 'back'),
  ...navigation.navigate.mock.calls.map(([route]) => route),
];

beforeEach(() => jest.useFakeTimers());

test.each<[Partial<HeaderProps>, string, string[]]>([
  [{ back: true }, 'Go back', ['back']],
  [{ back: true, backHome: true }, 'Go back', ['Appointments']],
  [{ back: true, onPress: () => {} }, 'Go back', []],
  [{ plus: true, help: true, secondarySpec: true }, 'Add', ['AddSubSpecialityScreen']],
])('with %p a screen reader finds one button, "%s", which leads to %p', (flags, name, expected) => {
  render(<Header navigation={navigation} title="Labs" {...flags} />);
  expect(screen.getByRole('heading', { name: 'Labs' })).toBeOnTheScreen();
  // In the last row help is set beside plus. Plus wins, so no tour button may appear.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  press(name);
  expect(moves()).toEqual(expected);
});

test('in a call the back arrow asks first, and only "Yes" leaves the call', () => {
  const asking = () => screen.queryByText('Leave') !== null;
  render(<Header navigation={navigation} back backEncounter title="" />);

  press('Go back');
  // Android's back key sends this event, and the question must stay open, because the header sets
  // ignoreBackKey.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(asking()).toBe(true);
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  expect(asking()).toBe(false);
  press('Go back');
  press('Cancel');
  expect(moves()).toEqual([]);

  press('Go back');
  press('Yes');
  expect(asking()).toBe(false);
  expect(navigation.navigate.mock.calls).toEqual([['Encounter', { backEncounter: true }]]);
});
