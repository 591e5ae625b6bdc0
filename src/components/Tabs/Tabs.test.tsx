/*
 * Checks how `Tabs` combines two sources for the open tab: presses by the user and the `isActive`
 * prop from the screen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from '@/components/Text';
import { Tabs } from '.';

// Shows what it was mounted with, like a list that keeps its rows.
function Body({ rows }: { rows: string }) {
  // State ignores later props, so the old rows would stay visible if `Tabs` reused one `Body` for
  // the next tab.
  const [kept] = useState(rows);
  return <Text>{kept}</Text>;
}

test('the tabs follow the screen, report a switch once, and mount each body afresh', () => {
  const calls: unknown[] = [];
  const tabs = (isActive: number) => (
    <Tabs
      tabOneText="Today"
      tabTwoText="Upcoming"
      tabThreeText="History"
      tabOneComponent={<Body rows="first" />}
      tabTwoComponent={<Body rows="second" />}
      tabThreeComponent={<Body rows="third" />}
      isActive={isActive}
      setCurrentTab={(tab) => calls.push(tab)}
      onTabChange={() => calls.push('changed')}
    />
  );
  const shown = () => screen.getByText(/first|second|third/);

  render(tabs(2));
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Upcoming');
  fireEvent.press(screen.getByRole('tab', { name: 'History' }));
  // The tab is open by now, so this second press must report nothing.
  fireEvent.press(screen.getByRole('tab', { name: 'History' }));
  // There is no tab 4, so the pressed tab 3 stays open.
  screen.rerender(tabs(4));
  expect(shown()).toHaveTextContent('third');
  screen.rerender(tabs(1));
  expect(shown()).toHaveTextContent('first');
  // Only the press is reported; the moves caused by `isActive` are not.
  expect(calls).toEqual([3, 'changed']);
});
